/*
 * Decides whether the customer can go on from the choice of payment. Both kinds of payer need a
 * known total, and a customer who pays from an own account also needs one that covers it. The
 * chosen account is kept in the draft's `payer`, where the review and the receipt read it.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { NoFundsComponent } from '#shared/accounts/no-funds.component';
import { PayingAccountComponent } from '#shared/accounts/paying-account.component';
import { AmountComponent } from '#shared/money/amount.component';
import { PageComponent } from '#shared/page/page.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';

import { EarlySettlementFacade } from '../early-settlement.facade';

/** The account that pays the total or, without one, a word about Sadad. */
@Component({
  selector: 'app-early-settlement-payment-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AmountComponent,
    MissingContentComponent,
    NoFundsComponent,
    PageComponent,
    PayingAccountComponent,
    TranslatePipe,
  ],
  templateUrl: './payment.component.html',
})
export class EarlySettlementPaymentViewComponent {
  private readonly activeFlow = inject(ActiveFlow);

  protected readonly draft = inject(EarlySettlementFacade).draft;
  /**
   * Read once, when the page is created: the draft must already hold the bank's figures, because
   * figures that come later won't reach this field.
   */
  protected readonly total = this.draft.total;
  /**
   * With a total of 48,775.00, a Sadad payer can go on at once, and an account holder only when
   * `payer.covers` accepts that sum. If the bank's text is no amount, the total is undefined and
   * neither can go on.
   */
  protected readonly canPay = computed(
    () => !!this.total && (!this.draft.isORLACustomer || this.draft.payer.covers(this.total)),
  );

  protected next(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Next });
  }
}
