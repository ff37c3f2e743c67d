/*
 * Tells the customer that adding the driver or renewing the authorisation failed, with the
 * add-driver form as the step to mend. The title follows the draft's isAddDriver flag, and the
 * reason comes from the flow's data.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';

import { OutcomeComponent } from '../../parts/outcome.component';
import { privateAutoLeaseDriver } from '../../vehicles.flow-names';
import { AutoLeaseDriverFacade } from '../driver.facade';

@Component({
  selector: 'app-auto-lease-driver-failure-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [OutcomeComponent],
  template: `
    <app-vehicle-outcome
      doneEvent="success"
      actionText="private.autoLeaseDriver.failure.customer_care"
      [heading]="title"
      [stepToMend]="form"
      [text]="error && 'private.autoLeaseDriver.failure.reason'"
      [params]="{ error }"
    />
  `,
})
export class AutoLeaseDriverFailureViewComponent {
  protected readonly form = privateAutoLeaseDriver.steps.addDriver;
  /**
   * Filled by the review page under the same key when a payment is refused. Without a message it
   * is empty text, and the && in the template then passes that on instead of the reason's key.
   */
  protected readonly error = inject(ActiveFlow).getData<string>('error') ?? '';
  protected readonly title = inject(AutoLeaseDriverFacade).draft.isAddDriver
    ? 'private.autoLeaseDriver.failure.title_add_driver'
    : 'private.autoLeaseDriver.failure.title_local_auth_renewal';
}
