/*
 * Shows the result of the posted payment and offers its receipt for sharing. The rows come from
 * the payment that the facade keeps after posting, not from the draft; only the balance starts
 * from the draft's payer account. Done sends 'confirm', which ends the flow.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';

import { accountRow } from '#shared/accounts/account-row';
import { balanceAfter } from '#shared/accounts/balance-after';
import { cardRow } from '#shared/cards/card-row';
import { sharedFile } from '#shared/files/shared-file';
import { eventSender } from '#shared/page/event-sender';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';
import type { DetailRow } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';
import { MoneyPipe } from '#shared/wording/wording.pipes';

import { CardPaymentFacade } from '../card-payment.facade';

@Component({
  selector: 'app-credit-card-payment-success-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, MoneyPipe],
  template: `
    <app-generic-result-page
      title="private.creditCardPayment.successView.title"
      desc="private.creditCardPayment.successView.subtitle"
      [params]="{ amount: payment.amount | money }"
      [rows]="rows()"
      actionText="components.receipt.share"
      [isActionBusy]="pdf.isSharing()"
      (action)="pdf.share()"
      (done)="send('confirm')"
    />
  `,
})
export class CreditCardPaymentSuccessViewComponent {
  private readonly facade = inject(CardPaymentFacade);
  private readonly wording = inject(Wording);
  private readonly balance = balanceAfter(this.facade.draft.payer.account());

  protected readonly send = eventSender();
  /**
   * Read once at creation and taken apart in rows, so the facade must already hold the posted
   * payment when this page opens.
   */
  protected readonly payment = this.facade.createdPostOwnPayment;
  /**
   * The receipt call is wrapped in a function, so sharedFile decides when it runs. The template
   * starts it with share() and shows isSharing() as a busy button.
   */
  protected readonly pdf = sharedFile(() => this.facade.getReceipt(), 'card-payment.pdf');
  /**
   * Computed, so that the list is built again when a signal read in it changes. The card row is
   * left out when the payment names no card. The balance shows '-' while it is null or undefined,
   * but a balance of 0 would still be shown, since ?? lets 0 through.
   */
  protected readonly rows = computed((): DetailRow[] => {
    const { accountFrom, card, timestamp } = this.payment;
    return [
      {
        label: 'private.creditCardPayment.successView.successHub.zivPanel.status',
        valueKey: 'private.creditCardPayment.successView.completed',
      },
      {
        label: 'private.creditCardPayment.successView.successHub.zivPanel.date',
        value: this.wording.dateTime(timestamp),
      },
      {
        label: 'private.creditCardPayment.successView.successHub.zivPanel.description',
        valueKey: 'private.creditCardPayment.successView.successHub.zivPanel.cc_payment',
      },
      ...(card ? [cardRow(card)] : []),
      accountRow('private.creditCardPayment.reviewView.zivPanel.fromAccount', accountFrom),
      {
        id: 'balance',
        label: 'private.creditCardPayment.successView.successHub.zivPanel.balance',
        value: this.balance() ?? '-',
      },
    ];
  });
}
