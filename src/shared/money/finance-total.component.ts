import { booleanAttribute, ChangeDetectionStrategy, Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { Amount } from '#api/records/common/amount';
import { AccountNumberPipe } from '#shared/wording/account-number';

import { AmountComponent } from './amount.component';

/** What a finance's page begins with, in its `lead`: what is left to pay, and for a paid one what was borrowed. */
@Component({
  selector: 'app-finance-total',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AccountNumberPipe, AmountComponent, TranslatePipe],
  template: `
    @if (isFullyPaid() ? borrowed() : left(); as sum) {
      <p>{{ (isFullyPaid() ? 'common.repayment.borrowed' : 'common.repayment.left') | translate }}</p>
      <h1 class="app-page__figure"><app-amount [amount]="sum" /></h1>
    }
    <p>
      <bdi dir="ltr">{{ number() | accountNumber }}</bdi>
    </p>
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-1);
    }

    h1 {
      color: var(--ink-900);
    }
  `,
})
export class FinanceTotalComponent {
  readonly left = input<Amount>();
  readonly borrowed = input<Amount>();
  readonly number = input<string>();
  readonly isFullyPaid = input(false, { transform: booleanAttribute });
}
