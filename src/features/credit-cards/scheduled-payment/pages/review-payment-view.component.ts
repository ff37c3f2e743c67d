/*
 * Shows the card, its balance and the monthly due day before the customer changes the repayment.
 * The close button sends 'back', since the flow's reviewPayment step answers Back and has no
 * branch for Cancel. Next sends the name of the step to open.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { cardRow } from '#shared/cards/card-row';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { scheduledPayment } from '../../credit-cards.flow-names';
import { ScheduledPaymentFacade } from '../scheduled-payment.facade';

@Component({
  selector: 'app-review-payment-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, PageComponent, TranslatePipe],
  template: `
    <app-page
      canCancel
      canGoBack="false"
      cancelEvent="back"
      cancelText="common.buttons.close"
      heading="private.scheduledPayments.reviewPayment.title"
      lead="private.scheduledPayments.reviewPayment.subtitle"
      nextText="common.buttons.next"
      (next)="send('paymentMethod')"
    >
      <h2>{{ 'private.scheduledPayments.reviewPayment.currentAccount' | translate }}</h2>
      <app-detail-rows [rows]="accountRows" />
      <h2>{{ 'private.scheduledPayments.reviewPayment.monthlyInstallments' | translate }}</h2>
      <app-detail-rows [rows]="dueRows" />
    </app-page>
  `,
})
export class ReviewPaymentViewComponent {
  private readonly card = inject(ScheduledPaymentFacade).selectedCard;

  /**
   * The flow's names are passed in because the template sends a step name, paymentMethod, and not
   * one of the common events.
   */
  protected readonly send = eventSender(scheduledPayment);
  /**
   * Built once from the selected card, so this page loads nothing. The card field must stay above,
   * as initialisers run in order.
   */
  protected readonly accountRows: DetailRow[] = [
    cardRow(this.card),
    { label: 'private.scheduledPayments.reviewPayment.balance', value: this.card.balance },
  ];
  /**
   * The due day is a fixed text, so a change of day is made in the text files.
   */
  protected readonly dueRows: DetailRow[] = [
    {
      label: 'private.scheduledPayments.reviewPayment.monthlyPaymentDue',
      valueKey: 'private.scheduledPayments.reviewPayment.dueDay',
    },
  ];
}
