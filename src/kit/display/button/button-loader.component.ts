/*
 * Draws the plain icon at once and swaps in the version that can spin when its code has arrived.
 * The wait and the import run one after the other, and a signal then makes the template switch.
 */
import { NgComponentOutlet } from '@angular/common';
import { ChangeDetectionStrategy, Component, inject, input, signal, Type } from '@angular/core';

import { AFTER_FIRST_PAGE } from '#core/flows/after-first-page';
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
  /**
   * Undefined until the import is done, which keeps the template on the plain icon.
   */
  protected readonly loadingIcon = signal<Type<unknown> | undefined>(undefined);

  constructor() {
    void inject(AFTER_FIRST_PAGE)
      .then(() => import('./loading-icon.component'))
      .then((m) => this.loadingIcon.set(m.QuiLoadingIconComponent));
  }
}
