/*
 * Describes the card's monthly collection and leads on to managing it. The card comes from the
 * scheduled payment facade, while its details come from the general credit cards facade. The page
 * is given no load state, so the rows appear at once and the due date fills in when the details
 * arrive.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';

import { cardLoad } from '#shared/cards/card-load';
import { cardRow } from '#shared/cards/card-row';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { CreditCardsFacade } from '../../credit-cards.facade';
import { scheduledPayment } from '../../credit-cards.flow-names';
import { ScheduledPaymentFacade } from '../scheduled-payment.facade';

@Component({
  selector: 'app-scheduled-payment-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, PageComponent],
  template: `
    <app-page
      heading="private.scheduledPayments.scheduledPayment.title"
      lead="private.scheduledPayments.scheduledPayment.subtitle"
      nextText="private.scheduledPayments.scheduledPayment.manage"
      (next)="send('reviewPayment')"
    >
      <app-detail-rows [rows]="rows()" />
    </app-page>
  `,
})
export class ScheduledPaymentViewComponent {
  private readonly creditCards = inject(CreditCardsFacade);
  private readonly wording = inject(Wording);
  private readonly card = inject(ScheduledPaymentFacade).selectedCard;
  /**
   * The facade and the card are set above, so the function can run as soon as cardLoad gets it.
   */
  private readonly details = cardLoad(() => this.creditCards.getCreditCardDetails(this.card));

  protected readonly send = eventSender(scheduledPayment);
  /**
   * Only the due date depends on loaded data, and reading details.value() here makes the list
   * refresh when it changes. Until then the row shows '-'; the || also turns an empty date text
   * into '-', which ?? would let through.
   */
  protected readonly rows = computed((): DetailRow[] => [
    {
      label: 'private.scheduledPayments.scheduledPayment.transactionName',
      valueKey: 'private.scheduledPayments.scheduledPayment.scheduledPaymentTrans',
    },
    {
      label: 'private.scheduledPayments.scheduledPayment.description',
      valueKey: 'private.scheduledPayments.scheduledPayment.directDebit',
    },
    {
      label: 'private.scheduledPayments.scheduledPayment.paid',
      valueKey: 'private.scheduledPayments.scheduledPayment.monthly',
    },
    {
      label: 'private.scheduledPayments.scheduledPayment.nextDue',
      value: this.wording.date(this.details.value()?.dueDate) || '-',
    },
    cardRow(this.card),
  ]);
}
