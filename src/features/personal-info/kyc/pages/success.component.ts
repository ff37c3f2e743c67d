/*
 * Ends the KYC flow with a result page that offers two ways on. The action opens the list of
 * branches through its template reference, without leaving the page, and done hands control back
 * to the flow with the Success event.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { BranchLocationsData } from '#shared/branches/branch-locations.data';
import { SelectBranchComponent } from '#shared/branches/select-branch.component';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

/** The bank has the record. */
@Component({
  selector: 'app-personal-info-ekyc-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, SelectBranchComponent],
  template: `
    <app-generic-result-page
      title="private.personalInfoEKYC.success_view.title"
      desc="private.personalInfoEKYC.success_view.subtitle"
      actionText="private.personalInfoEKYC.success_view.view_kiosks"
      (action)="kiosks.openHub()"
      (done)="done()"
    />
    <app-select-branch #kiosks [branches]="branches" [selectableBranch]="false" />
  `,
})
export class PersonalInfoEkycSuccessComponent {
  private readonly activeFlow = inject(ActiveFlow);

  /**
   * Kept as a field because a template reaches the members of its class, not the constants that
   * the module imports.
   */
  protected readonly branches = BranchLocationsData;

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Success });
  }
}
