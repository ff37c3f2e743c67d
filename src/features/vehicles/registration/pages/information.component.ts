import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { OutcomeComponent } from '../../parts/outcome.component';
import { privateCarRegistration } from '../../vehicles.flow-names';
import { CarRegistrationFacade } from '../car-registration.facade';

const { steps } = privateCarRegistration;

@Component({
  selector: 'app-car-registration-information',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [OutcomeComponent],
  template: `
    @if (isSuccessProcess) {
      <app-vehicle-outcome
        look="checkmark"
        doneEvent="success"
        actionEvent="cancel"
        heading="private.carRegistration.information.success.title"
        text="private.carRegistration.information.success.subtitle"
        actionText="private.carRegistration.information.success.action"
      />
    } @else {
      <app-vehicle-outcome
        doneEvent="success"
        heading="private.carRegistration.information.error.title"
        text="private.carRegistration.information.error.subtitle"
        actionText="private.carRegistration.information.error.action"
        [stepToMend]="payment"
      />
    }
  `,
})
export class CarRegistrationInformationComponent {
  private readonly draft = inject(CarRegistrationFacade).draft;

  protected readonly isSuccessProcess = this.draft.isSuccessProcess;
  /** Where another account can be chosen. */
  protected readonly payment = this.draft.isRenewal ? steps.mainCarRegistration : steps.payment;
}
