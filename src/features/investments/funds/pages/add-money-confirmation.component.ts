/*
 * Tells the customer how much has arrived and opens the receipt, which sits beside the result page
 * as a child of its own. The amount comes from the facade's creditAmount, so it is in the currency
 * of the cash account, not of the payer. Leaving sends Success, on which the flow ends.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';
import { Wording } from '#shared/wording/wording';

import { OrlacInvestmentFacade } from '../orlac-investment.facade';
import { AddMoneyReceiptComponent } from './add-money-receipt.component';

/** The money has arrived. */
@Component({
  selector: 'app-add-money-confirmation',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, AddMoneyReceiptComponent],
  template: `
    <app-generic-result-page
      title="private.orlacInvestment.addMoneyConfirmation.title"
      [desc]="params.amount && 'private.orlacInvestment.addMoneyConfirmation.subtitle'"
      [params]="params"
      actionText="components.receipt.view"
      actionTest="view-receipt"
      (action)="receipt.open()"
      (done)="done()"
    />
    <app-add-money-receipt #receipt />
  `,
})
export class AddMoneyConfirmationComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(OrlacInvestmentFacade);
  private readonly wording = inject(Wording);
  /**
   * Read once on creation and placed before params, whose initializer needs it. A later change in
   * the facade does not reach this page.
   */
  private readonly credited = this.facade.creditAmount;

  protected readonly params = {
    amount: this.credited?.display ?? '',
    currency: this.wording.unit(this.credited?.currency),
  };

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Success });
  }
}
