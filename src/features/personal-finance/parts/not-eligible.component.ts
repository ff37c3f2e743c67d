import { booleanAttribute, ChangeDetectionStrategy, Component, input, viewChild } from '@angular/core';

import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';

import { CustomerCareButtonComponent } from './customer-care-button.component';

/** The bank would lend nothing now. */
@Component({
  selector: 'app-pf-not-eligible-hub-component, app-top-up-not-eligible',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CustomerCareButtonComponent, GenericHubContainerComponent, MissingContentComponent],
  host: { hidden: '' },
  template: `
    <app-generic-hub-container isReadOnly heading="private.monthlyExpenses.eligibility">
      <app-missing-content
        icon="info-circle"
        [heading]="
          isTopUp()
            ? 'private.personalFinance.top_up.not_eligible.title'
            : 'private.personalFinance.new_not_eligible.title'
        "
        [text]="
          isTopUp()
            ? 'private.personalFinance.top_up.not_eligible.subtitle'
            : 'private.personalFinance.new_not_eligible.subtitle'
        "
      />
      <app-customer-care-button
        [text]="
          isTopUp()
            ? 'private.personalFinance.top_up.actions.customer_care'
            : 'private.personalFinance.actions.customer_care'
        "
      />
    </app-generic-hub-container>
  `,
})
export class NotEligibleComponent {
  private readonly hub = viewChild.required(GenericHubContainerComponent);

  readonly isTopUp = input(false, { transform: booleanAttribute });

  open(): void {
    this.hub().openHub();
  }
}
