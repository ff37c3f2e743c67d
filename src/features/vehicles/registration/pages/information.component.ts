import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { OutcomeComponent } from '../../parts/outcome.component';
import { CarRegistrationFacade } from '../car-registration.facade';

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
      />
    }
  `,
})
export class CarRegistrationInformationComponent {
  protected readonly isSuccessProcess = inject(CarRegistrationFacade).draft.isSuccessProcess;
}
