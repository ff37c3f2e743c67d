/*
 * Lets the customer pick the account that pays, after the amount and before the review. The page
 * reads the amount that the previous step left in the facade's draft and hands the draft's payer
 * to the account picker as its model, so no copy of the choice is kept here. Next stays closed
 * until the payer covers the amount.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { PayingAccountComponent } from '#shared/accounts/paying-account.component';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { CreditCardSummaryComponent } from '../../parts/credit-card-summary.component';
import { CardPaymentFacade } from '../card-payment.facade';

/** Which account pays. */
@Component({
  selector: 'app-credit-card-payment-pay-card-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CreditCardSummaryComponent, DetailRowsComponent, PageComponent, PayingAccountComponent, TranslatePipe],
  template: `
    <app-page
      canCancel
      heading="private.creditCardPayment.payCardView.title"
      lead="private.creditCardPayment.payCardView.subtitle"
      nextText="common.buttons.next"
      [canGoOn]="draft.payer.covers(draft.paymentAmount)"
      (next)="send('next')"
    >
      <app-paying-account
        label="private.creditCardPayment.payCardView.dropDownField.accountFrom"
        [placeholder]="'private.creditCardPayment.payCardView.dropDownField.emptyText'"
        insufficientText="private.creditCardPayment.payCardView.error_message"
        [model]="draft.payer"
        [amount]="draft.paymentAmount"
      />
      <h2>{{ 'private.creditCardPayment.payCardView.cardTo' | translate }}</h2>
      <app-credit-card-summary [card]="card" />
      <app-detail-rows [rows]="rows" />
    </app-page>
  `,
})
export class CreditCardPaymentPayCardViewComponent {
  private readonly facade = inject(CardPaymentFacade);

  protected readonly send = eventSender();
  protected readonly card = this.facade.selectedCard;
  /**
   * The same draft serves the other steps: the review reads draft.payer.account() from it, so
   * replacing this object here would cut the picker off from what is paid.
   */
  protected readonly draft = this.facade.draft;
  /**
   * Built once, when the page is created. That is enough because paymentAmount is set before the
   * flow comes here and this page does not change it. Without a cardDetail the first value is
   * undefined.
   */
  protected readonly rows: DetailRow[] = [
    { label: 'private.creditCards.details.outstanding', value: this.draft.cardDetail?.balance },
    { label: 'private.creditCardPayment.reviewView.zivPanel.amount', value: this.draft.paymentAmount },
  ];
}
