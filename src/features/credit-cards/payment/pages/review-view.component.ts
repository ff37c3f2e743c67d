/*
 * Shows the account, the card and the amount for a last look, then posts the payment. All of it is
 * read from the facade's draft and selected card when the page is created, so the earlier steps
 * must have filled them. The button carries the amount in its text and runs the payment instead of
 * sending an event directly.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { FlowEvents } from '#core/flows/flow-events';
import { accountRow } from '#shared/accounts/account-row';
import { cardRow } from '#shared/cards/card-row';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { ReviewFactsComponent } from '#shared/payments/review-facts.component';
import { type DetailRow } from '#shared/rows/detail-rows.component';
import { MoneyPipe } from '#shared/wording/wording.pipes';

import { CardPaymentFacade } from '../card-payment.facade';

@Component({
  selector: 'app-credit-card-payment-review-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [MoneyPipe, PageComponent, ReviewFactsComponent, TranslatePipe],
  template: `
    <app-page
      canCancel
      isBinding
      heading="private.creditCardPayment.reviewView.title"
      lead="private.creditCardPayment.reviewView.subtitle"
      [nextText]="'components.payments.pay' | translate: { amount: amount | money }"
      (next)="pay.run()"
    >
      <app-review-facts [rows]="rows" />
    </app-page>
  `,
})
export class CreditCardPaymentReviewViewComponent {
  private readonly facade = inject(CardPaymentFacade);
  private readonly account = this.facade.draft.payer.account();

  protected readonly amount = this.facade.draft.paymentAmount;
  /**
   * The spread keeps what cardRow builds, and isPayee stands after it so that this value wins. The
   * total reuses the amount that the button shows, so the two cannot differ.
   */
  protected readonly rows: DetailRow[] = [
    accountRow('private.creditCardPayment.reviewView.zivPanel.fromAccount', this.account),
    {
      ...cardRow(this.facade.selectedCard, 'private.creditCardPayment.reviewView.zivPanel.toCreditCard'),
      isPayee: true,
    },
    {
      id: 'amount',
      label: 'private.creditCardPayment.reviewView.zivPanel.amount',
      value: this.amount,
      isTotal: true,
    },
  ];
  /**
   * Next is handed to the action together with the call, because it is the event that takes the
   * flow on to the success step, and that page needs the posted payment.
   */
  protected readonly pay = pageAction(() => this.facade.postPayment(), { next: FlowEvents.Next });
}
