import { NgComponentOutlet } from '@angular/common';
import { ChangeDetectionStrategy, Component, Type, input, signal } from '@angular/core';

import { QuiIconComponent } from '#kit/shell/icon/icon.component';

/** An icon that gives way to the kit's loader, which comes with the first button that asks for it. */
@Component({
  selector: 'qui-button-loader',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [NgComponentOutlet, QuiIconComponent],
  template: `
    @if (loadingIcon(); as type) {
      <ng-container *ngComponentOutlet="type; inputs: { icon: icon() }" />
    } @else if (icon(); as name) {
      <qui-icon [icon]="name" />
    }
  `,
})
export class QuiButtonLoaderComponent {
  readonly icon = input<string | null>();
  protected readonly loadingIcon = signal<Type<unknown> | undefined>(undefined);

  constructor() {
    void import('./loading-icon.component').then((m) => this.loadingIcon.set(m.QuiLoadingIconComponent));
  }
}
