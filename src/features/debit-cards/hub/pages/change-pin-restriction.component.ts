import { ChangeDetectionStrategy, Component } from '@angular/core';

import { BranchLocationsData } from '#shared/branches/branch-locations.data';
import { SelectBranchComponent } from '#shared/branches/select-branch.component';
import { eventSender } from '#shared/page/event-sender';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

import { privateActivateDebitCard } from '../../debit-cards.flow-names';

/** The PIN of a plastic debit card is not changed in the app. */
@Component({
  selector: 'app-change-pin-restriction',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, SelectBranchComponent],
  template: `
    <app-generic-result-page
      iconType="lock"
      title="private.debitCard.changePinRestriction.title"
      desc="private.debitCard.changePinRestriction.subtitle"
      actionHelps
      actionText="private.debitCard.changePinRestriction.locations"
      (action)="locations.openHub()"
      (done)="send(details)"
    />
    <app-select-branch #locations [branches]="branches" [selectableBranch]="false" />
  `,
})
export class ChangePinRestrictionComponent {
  protected readonly send = eventSender(privateActivateDebitCard);
  protected readonly details = privateActivateDebitCard.steps.details;
  protected readonly branches = BranchLocationsData;
}
