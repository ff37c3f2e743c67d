/*
 * Shows the invoice held by the facade and lets the customer edit the amount to pay. An invoice
 * that can't be paid is still shown, with another lead text and no way on. Next only sends an
 * event; the flow answers it with the review.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { PageComponent } from '#shared/page/page.component';

import { EsalFacade } from '../../esal.facade';
import { isPayable } from '../../invoices';
import { InvoiceEditAmountComponent } from '../payment/invoice-amounts.component';

/** The invoice that was found by its number. */
@Component({
  selector: 'app-new-esal-payment-invoice',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [InvoiceEditAmountComponent, PageComponent],
  template: `
    <app-page
      canCancel
      heading="private.esal.yourInvoice.title"
      nextText="private.esal.common.buttons.next"
      [lead]="canPay ? 'private.esal.yourInvoice.subtitle' : 'private.esal.yourInvoice.paid'"
      [canGoOn]="canPay"
      (next)="next()"
    >
      <app-invoice-edit-amount
        cancelText="private.esal.common.buttons.cancel"
        doneText="private.esal.common.buttons.done"
      />
    </app-page>
  `,
})
export class NewEsalPaymentInvoiceComponent {
  private readonly activeFlow = inject(ActiveFlow);

  /**
   * Read once when the page is created. That is enough, as isPayable looks at the status and the
   * due amount, not at the part being edited.
   */
  protected readonly canPay = inject(EsalFacade).selectedEsalInvoices().every(isPayable);

  protected next(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Next });
  }
}
