/*
 * Explains how far the repayment of a finance has come towards the sum that opens a top-up. The
 * minimum is formatted once and fills both texts, while a computed percentage drives the bar.
 * Without a minimum the first text is left out, and a percentage of zero hides the bar and its
 * text.
 */
import { ChangeDetectionStrategy, Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiProgressBarModule } from '#kit/shell/progress-bar.component';
import { sumOf } from '#shared/money/money';
import { MoneyPipe } from '#shared/wording/wording.pipes';

import type { Finance } from '../personal-finance.types';
import { FinanceRepaymentComponent } from './finance-repayment.component';

/** How much of a finance is paid, against what must be paid before a top-up. */
@Component({
  selector: 'app-pf-progress-top-up-hub',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [FinanceRepaymentComponent, MoneyPipe, QuiProgressBarModule, TranslatePipe],
  template: `
    @let minimum = { amount: loanAccountSelected().minimumAmountPaidForTopup | money };
    @if (loanAccountSelected().minimumAmountPaidForTopup.value) {
      <p>{{ 'private.personalFinance.top_up_not_eligible_subtitle_new' | translate: minimum }}</p>
    }
    <app-finance-repayment [finance]="loanAccountSelected()" />
    @if (progress()) {
      <p class="quiet">{{ 'private.personalFinance.reach_to_apply' | translate: minimum }}</p>
      <qui-progress-bar class="qui-progress-bar--warning" [progress]="progress()" />
    }
  `,
  styleUrl: './stack.scss',
})
export class PfProgressTopUpHubComponent {
  readonly loanAccountSelected = input.required<Finance>();

  /**
   * With 10,000 paid of a minimum of 16,000 this is 62.5, rounded to 63. The result has no upper
   * limit: a finance past its minimum gives more than 100.
   */
  protected readonly progress = computed(() => {
    const { account, minimumAmountPaidForTopup } = this.loanAccountSelected();
    const minimum = sumOf([minimumAmountPaidForTopup]);
    // A minimum of zero gives 0, as the division would yield NaN or Infinity.
    return minimum ? Math.round((100 * sumOf([account.amountPaid])) / minimum) : 0;
  });
}
