import { ChangeDetectionStrategy, Component, input } from '@angular/core';

import { RepaymentComponent } from '#shared/money/repayment.component';

import type { Finance } from '../personal-finance.types';

/** What is paid and left of a personal finance. */
@Component({
  selector: 'app-finance-repayment',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [RepaymentComponent],
  template: `
    <app-repayment
      paidText="private.personalFinance.already_paid"
      leftText="private.personalFinance.still_left"
      fullyPaidText="private.personalFinance.fully_paid"
      [paid]="finance().account.amountPaid"
      [left]="finance().account.amountLeft"
      [progress]="finance().loanAmountPaidProgress"
      [isFullyPaid]="finance().isFullyPaid"
      [isOverdue]="finance().isDelinquentCustomer"
    />
  `,
  styles: ':host { display: block; }',
})
export class FinanceRepaymentComponent {
  readonly finance = input.required<Finance>();
}
