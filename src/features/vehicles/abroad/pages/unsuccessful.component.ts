/*
 * Shows that the request failed, with the reason found in the data of the active flow, and names
 * the step at which the customer can mend it.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';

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
      [params]="{ message }"
      [stepToMend]="form"
    />
  `,
})
export class AutoLeaseDriveAbroadUnsuccessfulViewComponent {
  /**
   * Read once, on creation; a missing message still gives the text a string to fill in.
   */
  protected readonly message = inject(ActiveFlow).getData<string>('message') ?? '';
  /**
   * The request step, because the country, the period and the mobile number are entered there.
   */
  protected readonly form = privateAutoLeaseDriveAbroad.steps.request;
}
