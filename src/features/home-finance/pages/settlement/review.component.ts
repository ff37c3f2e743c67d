/*
 * Shows the loan, the paying account and the figures a last time, and starts the settlement on the
 * pay button. All of it is read from the facade once, at creation, so the earlier steps must have
 * left an account and figures there. If either is missing, the constructor sends the flow back and
 * the button stays off.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { ReviewFactsComponent } from '#shared/payments/review-facts.component';
import { MoneyPipe } from '#shared/wording/wording.pipes';

import { ResidentialFinanceFacade } from '../../home-finance.facade';
import { privateResidentialFinance } from '../../home-finance.flow-names';
import { loanRow, settlementRows } from './settlement-rows';

/** The whole settlement once more, and the button that pays it. */
@Component({
  selector: 'app-early-settlement-review',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [MoneyPipe, PageComponent, ReviewFactsComponent, TranslatePipe],
  template: `
    <app-page
      canCancel
      isBinding
      heading="private.residentialFinance.earlySettlement.details.title"
      lead="private.residentialFinance.earlySettlement.review.subtitle"
      nextId="confirm"
      [nextText]="'components.payments.pay' | translate: { amount: total | money }"
      [canGoOn]="isComplete"
      (next)="settle.run()"
    >
      <app-review-facts [rows]="rows" />
    </app-page>
  `,
})
export class EarlySettlementReviewComponent {
  private readonly facade = inject(ResidentialFinanceFacade);
  /**
   * A snapshot of the signal: the rows and the check below keep to the account that was chosen on
   * arrival. The facade field has to stay above, as fields are set in order.
   */
  private readonly account = this.facade.payer.account();
  private readonly figures = this.facade.earlySettlementDetails;

  protected readonly total = this.figures?.totalAmount;
  /**
   * Tests that the figures are there, not their amount, so a total of 0 still counts as complete.
   */
  protected readonly isComplete = !!this.account && !!this.figures;
  protected readonly rows = [
    loanRow(this.facade.selectedLoanDetails?.loan),
    ...settlementRows(this.account, this.figures, 'private.residentialFinance.earlySettlement.review.from'),
  ];
  /**
   * The next step is a fixed name, since it doesn't depend on the answer.
   */
  protected readonly settle = pageAction(() => this.facade.initEarlySettlements(), {
    flow: privateResidentialFinance,
    next: 'rfEarlySettlementSuccess',
  });

  constructor() {
    // Runs after the fields are set, so isComplete is known, and inject still works inside a
    // constructor.
    if (!this.isComplete) inject(ActiveFlow).sendEvent({ name: FlowEvents.Back });
  }
}
