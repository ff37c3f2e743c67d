import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

import { CustomerCareButtonComponent } from '../../parts/customer-care-button.component';

/** A personal finance is settled early through customer care. */
@Component({
  selector: 'app-personal-finance-early-settlement',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CustomerCareButtonComponent, GenericResultPageComponent],
  template: `
    <app-generic-result-page
      iconType="info"
      title="private.personalFinance.early_settlement.block_title"
      desc="private.personalFinance.early_settlement.block_subtitle"
      (done)="done()"
    >
      <ng-template #actionTemplate><app-customer-care-button /></ng-template>
    </app-generic-result-page>
  `,
})
export class PersonalFinanceEarlySettlementComponent {
  private readonly activeFlow = inject(ActiveFlow);

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Back });
  }
}
