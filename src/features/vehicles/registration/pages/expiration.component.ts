/*
 * Tells a customer who reported a lost card that a renewal is due instead, and offers to start it.
 * Its action sends the event held in renewal, while its done event is cancel.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';

import { OutcomeComponent } from '../../parts/outcome.component';
import { privateCarRegistration } from '../../vehicles.flow-names';

/** While a renewal is on offer, it takes the place of a replacement. */
@Component({
  selector: 'app-car-registration-expiration',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [OutcomeComponent],
  template: `
    <app-vehicle-outcome
      look="info"
      doneEvent="cancel"
      heading="private.carRegistration.expiration.title"
      text="private.carRegistration.expiration.subtitle"
      actionText="private.carRegistration.expiration.action"
      [actionEvent]="renewal"
    />
  `,
})
export class CarRegistrationExpirationComponent {
  /**
   * A step name used as an event, which makes the flow go forward to that step.
   */
  protected readonly renewal = privateCarRegistration.steps.mainCarRegistration;
}
