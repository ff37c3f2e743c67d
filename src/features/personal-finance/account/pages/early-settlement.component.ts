/*
 * Shows a fixed message in place of a settlement form, with a button to customer care and a way
 * back. Both send an event that PersonalFinanceDashboardFlow answers: the settings flow name opens
 * that flow, anything else returns to the details.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';

import { privateSettingsDashboard } from '#features/settings/settings.flow-names';
import { eventSender } from '#shared/page/event-sender';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

/** A personal finance is settled early through customer care. */
@Component({
  selector: 'app-personal-finance-early-settlement',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `
    <app-generic-result-page
      iconType="info"
      title="private.personalFinance.early_settlement.block_title"
      desc="private.personalFinance.early_settlement.block_subtitle"
      actionText="private.personalFinance.actions.customer_care"
      actionTest="customer-care"
      (action)="send(customerCare)"
      (done)="send('back')"
    />
  `,
})
export class PersonalFinanceEarlySettlementComponent {
  protected readonly send = eventSender(privateSettingsDashboard);
  /**
   * The flow compares the event with this same flowName, so the two must stay equal.
   */
  protected readonly customerCare = privateSettingsDashboard.flowName;
}
