/*
 * Keeps one sheet for many explanations. `open` puts the heading and text of the chosen option
 * into a signal, and the template shows whatever that signal holds.
 */
import { ChangeDetectionStrategy, Component, signal, viewChild } from '@angular/core';

import { LabelPipe } from '#core/ui/label.pipe';

import { GenericHubContainerComponent } from './generic-hub-container.component';

/** A sheet that explains whichever option the customer asks about. Its texts are keys or finished texts. */
@Component({
  selector: 'app-explanation',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHubContainerComponent, LabelPipe],
  host: { hidden: '' },
  template: `
    <app-generic-hub-container isReadOnly [heading]="shown().heading">
      <p>{{ shown().text | label }}</p>
    </app-generic-hub-container>
  `,
  styles: 'p { padding-block-end: var(--space-4); }',
})
export class ExplanationComponent {
  private readonly sheet = viewChild.required(GenericHubContainerComponent);
  protected readonly shown = signal({ heading: '', text: '' });

  open(heading = '', text = ''): void {
    // Heading and text change together in one object, and before the sheet opens, so it does not
    // come up with the previous explanation.
    this.shown.set({ heading, text });
    this.sheet().openHub();
  }
}
