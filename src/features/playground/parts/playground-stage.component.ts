/*
 * Creates a page component from its class at run time and shows it in a frame that switches
 * between two sizes. The switch only swaps CSS classes on the surrounding element, so the page
 * instance and its state survive it. A different class in the page input, by contrast, makes the
 * outlet build a new instance.
 */
import { NgComponentOutlet } from '@angular/common';
import { ChangeDetectionStrategy, Component, input, signal, Type, ViewEncapsulation } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiIconsModule } from '#kit/shell/icon/icon.component';

/** A sample page as large as a phone, or over the whole screen. */
@Component({
  selector: 'app-playground-stage',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [NgComponentOutlet, QuiIconsModule, TranslatePipe],
  template: `
    <qui-icon
      class="c-fullscreen"
      icon="expandArrows"
      [label]="'playground.page.full-screen' | translate"
      [class.c-fullscreen--on]="isFullScreen()"
      (click)="toggle()"
    />
    <div [class.fullscreen]="isFullScreen()" [class.nofullscreen]="!isFullScreen()">
      <ng-container [ngComponentOutlet]="page()" [ngComponentOutletInputs]="inputs()" />
    </div>
  `,
})
export class PlaygroundStageComponent {
  readonly page = input.required<Type<unknown>>();
  /**
   * Keyed by the input names of the page. A page with required inputs, such as
   * TransactionsPageComponent with its own "page", needs them here.
   */
  readonly inputs = input<Record<string, unknown>>();
  protected readonly isFullScreen = signal(false);

  protected toggle(): void {
    this.isFullScreen.update((isFullScreen) => !isFullScreen);
  }
}
