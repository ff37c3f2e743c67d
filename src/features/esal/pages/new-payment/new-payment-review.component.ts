/*
 * Shows one of two reviews, depending on the type of new payment held by the facade. An invoice is
 * left to the shared payment summary, while a payer ID is listed from the draft and posted from
 * here on confirmation.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { FlowEvents } from '#core/flows/flow-events';
import { pageAction } from '#shared/page/page-action';
import { ReviewPageComponent } from '#shared/payments/review-page.component';
import { DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { EsalFacade } from '../../esal.facade';
import { InvoicePaymentSummaryComponent } from '../payment/invoice-summary.component';

/** The invoice that will be paid, or the payer ID that will be added. */
@Component({
  selector: 'app-new-esal-payment-review',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, InvoicePaymentSummaryComponent, ReviewPageComponent],
  template: `
    @if (isInvoice) {
      <app-esal-payment-summary wasFound />
    } @else {
      <app-review-page
        heading="private.esal.review.title"
        lead="private.esal.review.payerSubtitle"
        nextText="private.esal.common.buttons.confirm"
        (confirm)="add.run()"
      >
        <app-detail-rows [rows]="rows" />
      </app-review-page>
    }
  `,
})
export class NewEsalPaymentReviewComponent {
  private readonly facade = inject(EsalFacade);

  /**
   * The flow reads the same property to decide where Back leads, so page and way back agree.
   */
  protected readonly isInvoice = this.facade.selectedEsalNewPaymentType === 'invoice';
  protected readonly rows = [
    { label: 'private.esal.review.label.shortName', value: this.facade.draft.shortName },
    { label: 'private.esal.review.label.payerId', value: this.facade.draft.inputPayer },
  ];
  /**
   * Names Confirm as the event that follows the post, which the flow answers with newEsalSuccess.
   * The invoice branch doesn't use this action.
   */
  protected readonly add = pageAction(() => this.facade.postEsalPayerIdPayment(), { next: FlowEvents.Confirm });
}
