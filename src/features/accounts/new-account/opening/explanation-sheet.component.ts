/*
 * Wraps a text in a read-only sheet that its parent opens by calling a method. The parent gives
 * the heading as an input and the text as content.
 */
import { ChangeDetectionStrategy, Component, input, viewChild } from '@angular/core';

import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';

/** A sheet to read: a heading and the text that is placed inside. */
@Component({
  selector: 'app-explanation-sheet',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHubContainerComponent],
  template: `
    <app-generic-hub-container isReadOnly top="44px" [heading]="heading()">
      <div class="text"><ng-content /></div>
    </app-generic-hub-container>
  `,
  styles: `
    .text {
      display: grid;
      gap: var(--space-4);
      color: var(--ink-600);
    }
  `,
})
export class ExplanationSheetComponent {
  /**
   * Required, so reading it before the view exists throws an error; open can be called only after
   * the sheet has been rendered.
   */
  private readonly hub = viewChild.required(GenericHubContainerComponent);

  readonly heading = input.required<string>();

  open(): void {
    this.hub().openHub();
  }
}
