import { ChangeDetectionStrategy, Component, input } from '@angular/core';

import { Amount } from '#api/records/common/amount';
import { LabelPipe } from '#core/ui/label.pipe';

import { AmountComponent } from '../money/amount.component';

/** The sum that a page or a receipt is about. */
@Component({
  selector: 'app-total',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AmountComponent, LabelPipe],
  template: `
    <bdi class="label">{{ label() | label }}</bdi>&ngsp;<app-amount data-test="total" [amount]="amount()" />
  `,
  styles: `
    :host {
      display: grid;
      justify-items: start;
    }

    .label {
      color: var(--ink-600);
    }

    app-amount {
      font-size: var(--text-2xl);
      font-weight: 500;
    }
  `,
})
export class TotalComponent {
  readonly amount = input<Amount>();
  readonly label = input('components.payments.total');
}
