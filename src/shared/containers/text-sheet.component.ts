/*
 * Shows one heading and one text in a read-only sheet, whose way out therefore says Close. The
 * screen binds both and calls `open`; closing is left to the sheet itself.
 */
import { ChangeDetectionStrategy, Component, input, viewChild } from '@angular/core';

import { LabelPipe } from '#core/ui/label.pipe';

import { GenericHubContainerComponent } from './generic-hub-container.component';

/** A sheet that only tells something. Texts are keys or finished texts. */
@Component({
  selector: 'app-text-sheet',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHubContainerComponent, LabelPipe],
  template: `
    <app-generic-hub-container isReadOnly [heading]="heading()"
      ><p>{{ text() | label }}</p></app-generic-hub-container
    >
  `,
  styles: 'p { padding-block: var(--space-2) var(--space-4); color: var(--ink-600); }',
})
export class TextSheetComponent {
  private readonly hub = viewChild.required(GenericHubContainerComponent);

  readonly heading = input.required<string>();
  readonly text = input.required<string>();

  /**
   * Reports nothing back. A screen that has to know when the sheet closes needs the container
   * itself, which has a `close` output.
   */
  open(): void {
    this.hub().openHub();
  }
}
