/*
 * Shows a gain as an arrow, an amount and a percentage in brackets, coloured by the loss class on
 * the host. A result of zero is not a loss, so it gets the upward arrow and the good colour.
 */
import { ChangeDetectionStrategy, Component, input } from '@angular/core';

import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { AmountComponent } from '#shared/money/amount.component';

import type { Gain } from '../portfolio-figures';

/** A gain or a loss with its percentage. */
@Component({
  selector: 'app-gain',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AmountComponent, QuiIconsModule],
  host: { '[class.loss]': 'gain().isLoss' },
  template: `
    <qui-icon [icon]="gain().isLoss ? 'arrow-triangle-down-fill' : 'arrow-triangle-up-fill'" />
    <app-amount [amount]="gain().amount" />
    @if (gain().percentage; as percentage) {
      <span dir="ltr">({{ percentage }})</span>
    }
  `,
  styles: `
    :host {
      display: flex;
      flex-wrap: wrap;
      gap: var(--space-1);
      align-items: center;
      margin-block-start: var(--space-2);
      color: var(--good-700);
      font-weight: 500;
    }

    :host(.loss) {
      color: var(--bad-700);
    }

    qui-icon {
      margin-inline: -0.3rem -0.1rem;
      scale: 0.6;
    }
  `,
})
export class GainComponent {
  /**
   * A percentage of '0.00%' is a non-empty string and is shown; only an absent one drops the
   * brackets.
   */
  readonly gain = input.required<Gain>();
}
