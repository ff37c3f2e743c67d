import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { BranchLocationsData } from '#shared/branches/branch-locations.data';
import { SelectBranchComponent } from '#shared/branches/select-branch.component';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

/** The request can only be finished at a branch. */
@Component({
  selector: 'app-go-to-branch',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, QuiButtonModule, SelectBranchComponent, TranslatePipe],
  template: `
    <app-generic-result-page
      iconType="info"
      title="private.residentialFinance.requests.goToBranch.title"
      desc="private.residentialFinance.requests.goToBranch.subtitle"
      (done)="done()"
    >
      <ng-template #actionTemplate>
        <qui-button
          type="full"
          typeStyle="secondary"
          data-test="find-branch"
          [text]="'private.residentialFinance.requests.goToBranch.button.findBranch' | translate"
          (execute)="locations.openHub()"
        />
      </ng-template>
    </app-generic-result-page>
    <app-select-branch #locations [branches]="branches" [onResidentialFinance]="true" />
  `,
})
export class GoToBranchComponent {
  private readonly activeFlow = inject(ActiveFlow);

  protected readonly branches = BranchLocationsData;

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Success });
  }
}
