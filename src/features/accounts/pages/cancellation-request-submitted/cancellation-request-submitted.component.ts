/*
 * Shows the recipient, amount and date of the transfer that the customer asked to call back, and
 * sends a Back event to the active flow when done. The transfer comes from TransactionsFacade,
 * where the transaction sheet put it.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import type { Amount } from '#api/records/common/amount';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';
import type { DetailRow } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { TransactionsFacade } from '../../transactions.facade';

/** Tells that the bank was asked to call a transfer back. */
@Component({
  selector: 'app-cancellation-request-submitted',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `
    <app-generic-result-page
      title="private.accounts.cancellation_request_submitted.title"
      desc="private.accounts.cancellation_request_submitted.desc"
      [rows]="rows"
      (done)="done()"
    />
  `,
})
export class CancellationRequestSubmittedComponent {
  private readonly activeFlow = inject(ActiveFlow);
  /**
   * Read once on creation, and declared before rows because field initializers run in order. It
   * may be undefined, hence the optional chaining below.
   */
  private readonly transfer = inject(TransactionsFacade).selectedTransaction;

  protected readonly rows: DetailRow[] = [
    { label: 'private.accounts.result.to', value: this.transfer?.transactionDescription },
    { label: 'private.accounts.result.amount', value: withoutSign(this.transfer?.amount) },
    { label: 'private.accounts.date', value: inject(Wording).date(this.transfer?.formattedProcessingDate) },
  ];

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Back });
  }
}

/**
 * Removes one leading minus from the display text: '-250.00' becomes '250.00'. The copy leaves the
 * stored amount alone, and its other fields are unchanged.
 */
const withoutSign = (amount?: Amount) => amount && { ...amount, display: amount.display?.replace(/^-/, '') };
