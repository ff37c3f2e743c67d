/*
 * Tells the customer to visit a branch and offers a way to find one. The action button opens the
 * branch picker, which the template reaches through its locations variable. Opening the picker
 * sends no flow event from here; the flow moves on only when the result page reports that it is
 * done.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { BranchLocationsData } from '#shared/branches/branch-locations.data';
import { SelectBranchComponent } from '#shared/branches/select-branch.component';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

/** The request can only be finished at a branch. */
@Component({
  selector: 'app-go-to-branch',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, SelectBranchComponent],
  template: `
    <app-generic-result-page
      iconType="info"
      title="private.residentialFinance.requests.goToBranch.title"
      desc="private.residentialFinance.requests.goToBranch.subtitle"
      actionText="private.residentialFinance.requests.goToBranch.button.findBranch"
      actionTest="find-branch"
      (action)="locations.openHub()"
      (done)="done()"
    />
    <app-select-branch #locations [branches]="branches" [onResidentialFinance]="true" />
  `,
})
export class GoToBranchComponent {
  private readonly activeFlow = inject(ActiveFlow);

  protected readonly branches = BranchLocationsData;

  protected done(): void {
    // Success here means that the page is done with, not that any paper was delivered. The
    // settlement's success page ends with the same event.
    this.activeFlow.sendEvent({ name: FlowEvents.Success });
  }
}
