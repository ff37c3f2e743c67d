/*
 * Shows the recipient, amount and cadence of the standing order left selected in
 * StandingOrdersFacade, and sends a Back event to the active flow when done. Nothing is deleted
 * here; the page just reports the outcome.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { accountName } from '#shared/accounts/account-row';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';
import type { DetailRow } from '#shared/rows/detail-rows.component';

import { StandingOrdersFacade } from '../../standing-orders.facade';

/** Tells that a standing order was deleted. */
@Component({
  selector: 'app-delete-standing-order-confirmation',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `
    <app-generic-result-page
      title="private.accounts.stading_orders_delete_confirmation.title"
      desc="private.accounts.stading_orders_delete_confirmation.desc"
      [rows]="rows"
      (done)="done()"
    />
  `,
})
export class DeleteStandingOrderConfirmationComponent {
  private readonly activeFlow = inject(ActiveFlow);
  /**
   * Taken once on creation, so a later change of selection does not alter the page. It has to stay
   * above rows, which reads it while the fields are being set up.
   */
  private readonly order = inject(StandingOrdersFacade).selectedScheduledTransaction;

  /**
   * Without a selected order, the amount and cadence are undefined and accountName() is called
   * with undefined.
   */
  protected readonly rows: DetailRow[] = [
    { label: 'private.accounts.result.to', value: accountName(this.order?.toAccount) },
    { label: 'private.accounts.result.amount', value: this.order?.amount },
    { label: 'private.accounts.hubDetails.cadence', value: this.order?.frequencyDescription },
  ];

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Back });
  }
}
