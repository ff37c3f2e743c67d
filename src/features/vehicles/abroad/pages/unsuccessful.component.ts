import { ChangeDetectionStrategy, Component } from '@angular/core';

import { OutcomeComponent } from '../../parts/outcome.component';
import { privateAutoLeaseDriveAbroad } from '../../vehicles.flow-names';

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
