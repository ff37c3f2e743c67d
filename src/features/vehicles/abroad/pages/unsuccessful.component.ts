import { ChangeDetectionStrategy, Component } from '@angular/core';

import { privateAutoLeaseDriveAbroad } from '#features/auto-lease/vehicle-services.flow-names';

import { OutcomeComponent } from '../../parts/outcome.component';

@Component({
  selector: 'app-auto-lease-drive-abroad-unsuccessful-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [OutcomeComponent],
  template: `
    <app-vehicle-outcome
      doneEvent="cancel"
      heading="private.autoLeaseDriveAbroad.unsuccessful.title"
      text="private.autoLeaseDriveAbroad.unsuccessful.subtitle"
      actionText="private.autoLeaseDriveAbroad.common.buttons.customer_care"
      [stepToMend]="form"
    />
  `,
})
export class AutoLeaseDriveAbroadUnsuccessfulViewComponent {
  protected readonly form = privateAutoLeaseDriveAbroad.steps.request;
}
