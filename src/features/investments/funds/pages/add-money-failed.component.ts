/*
 * Shows that a deposit failed, with the message found in the flow's data. Both ways out are events
 * for the flow: Cancel ends it, and the other leads to the settings for customer care.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { privateSettingsDashboard } from '#features/settings/settings.flow-names';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

/** The bank has surely not carried the deposit out. */
@Component({
  selector: 'app-add-money-failed',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `
    <app-generic-result-page
      iconType="failure"
      title="private.orlacInvestment.addMoneyFailed.title"
      desc="private.orlacInvestment.addMoneyFailed.subtitleHeader"
      [params]="{ message }"
      actionText="private.orlacInvestment.addMoneyFailed.customerCare"
      actionTest="customer-care"
      (action)="customerCare()"
      (done)="done()"
    />
  `,
})
export class AddMoneyFailedComponent {
  private readonly activeFlow = inject(ActiveFlow);

  protected readonly message = this.activeFlow.getData<string>('message') ?? '';

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Cancel });
  }

  protected customerCare(): void {
    // The flow compares the event with this same constant, so the two places must keep using the
    // same name.
    this.activeFlow.sendEvent({ name: privateSettingsDashboard.flowName });
  }
}
