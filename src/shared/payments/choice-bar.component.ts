import { ChangeDetectionStrategy, Component, input } from '@angular/core';

import { Amount } from '#api/records/common/amount';

import { AmountComponent } from '../money/amount.component';

/** Stands above the page's button while rows are ticked: how many, and what they come to. */
@Component({
  selector: 'app-choice-bar',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AmountComponent],
  host: { role: 'status', 'data-test': 'choice-bar' },
  template: `<span>{{ text() }}</span
    >&ngsp;<app-amount [amount]="total()" />`,
  styles: `
    :host {
      display: flex;
      flex-wrap: wrap;
      align-items: baseline;
      justify-content: space-between;
      padding-block-start: var(--space-2);
    }

    app-amount {
      font-size: var(--text-l);
      font-weight: 500;
    }
  `,
})
export class ChoiceBarComponent {
  /** The count, in words. */
  readonly text = input.required<string>();
  readonly total = input<Amount>();
}
