/*
 * Shows a preview of the card above one panel for each name on offer. Choosing a panel sets
 * `name`, which marks that panel, updates the preview and reaches the page through the two-way
 * binding.
 */
import { ChangeDetectionStrategy, Component, input, model } from '@angular/core';

import { ChoicePanelComponent } from '#shared/pickers/choice-panel.component';

import { CardFaceComponent } from '../card-face.component';
import type { CardNameFormatOption } from './card-order';

/** The card to be, and the names that can be printed on it. */
@Component({
  selector: 'app-card-name-choice',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardFaceComponent, ChoicePanelComponent],
  template: `
    <app-card-face [picture]="picture()" [name]="name()?.value" />
    @for (option of options(); track option.type) {
      <app-choice-panel
        group="card-name"
        [attr.data-test]="'name-' + option.type"
        [heading]="option.value"
        [isChosen]="option.type === name()?.type"
        (chosen)="name.set(option)"
      />
    }
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-2);
    }
    app-card-face {
      margin-block-end: var(--space-4);
    }
  `,
})
export class CardNameChoiceComponent {
  readonly picture = input.required<string>();
  readonly options = input.required<readonly CardNameFormatOption[]>();
  /**
   * Undefined until a choice is made, and the preview then gets no name. Panels compare by `type`,
   * so a new list with equal types keeps its mark.
   */
  readonly name = model<CardNameFormatOption>();
}
