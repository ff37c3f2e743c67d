/*
 * Confirms a lease payment with a short summary, the full receipt rows and a receipt file.
 * Everything shown is built once from the facade's draft when the component is created, so the
 * payment has to be in the draft before this page opens.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { sharedFile } from '#shared/files/shared-file';
import { amountOf } from '#shared/money/money';
import { ResultWithReceiptComponent } from '#shared/results/result-with-receipt.component';
import type { DetailRow } from '#shared/rows/detail-rows.component';

import { leaseName } from '../../parts/car-name';
import { LeasePayFacade } from '../lease-pay.facade';
import { paymentRows } from '../payment-rows';

/** The instalment is paid. */
@Component({
  selector: 'app-auto-lease-pay-success-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ResultWithReceiptComponent],
  template: `
    <app-result-with-receipt
      title="private.autoLeasePay.success_title"
      [rows]="summary"
      [receiptRows]="rows"
      [file]="pdf"
      (done)="done()"
    />
  `,
})
export class AutoLeasePaySuccessViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(LeasePayFacade);
  private readonly draft = this.facade.draft;
  /**
   * One object serves both lists: it heads the receipt rows and ends the summary. It has to be
   * declared after the draft and before the lists.
   */
  private readonly reference = { label: 'private.autoLeasePay.reference', value: this.draft.payment.value?.journalId };

  /**
   * paymentRows injects its wording by default, which works here because field initialisers run in
   * an injection context.
   */
  protected readonly rows = [this.reference, ...paymentRows(this.draft)];
  protected readonly summary: DetailRow[] = [
    { label: 'private.autoLeasePay.payment_amount', value: amountOf(this.draft.entries.amountToPay ?? 0) },
    { label: 'private.autoLeasePay.to_auto_lease', value: leaseName(this.draft.lease) },
    this.reference,
  ];
  /**
   * The receipt is handed over as a function, not as a request already made.
   */
  protected readonly pdf = sharedFile(() => this.facade.getReceipt(), 'AutoLeasePayment.pdf');

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Cancel });
  }
}
