/*
 * Shows how the payment ended, as a result page with the facts or as an error with a way back to
 * the paying account. The payment has already written its outcome to the draft, and this page
 * reads it once while it is created. Nothing here is a signal, so later changes of the draft do
 * not show.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';
import { type DetailRow } from '#shared/rows/detail-rows.component';

import { OutcomeComponent } from '../../parts/outcome.component';
import { payerRow } from '../../parts/payer-load';
import { privateCarRegistration } from '../../vehicles.flow-names';
import { CarRegistrationFacade } from '../car-registration.facade';

const { steps } = privateCarRegistration;

@Component({
  selector: 'app-car-registration-information',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, OutcomeComponent],
  template: `
    @if (isSuccessProcess) {
      <app-generic-result-page
        title="private.carRegistration.information.success.title"
        [desc]="text"
        [rows]="rows"
        (done)="activeFlow.sendEvent({ name: done })"
      />
    } @else {
      <app-vehicle-outcome
        doneEvent="success"
        heading="private.carRegistration.information.error.title"
        text="private.carRegistration.information.error.subtitle"
        actionText="private.carRegistration.information.error.action"
        [params]="{ message }"
        [stepToMend]="payment"
      />
    }
  `,
})
export class CarRegistrationInformationComponent {
  /**
   * Stands first because the fields below read it while they are initialised.
   */
  private readonly draft = inject(CarRegistrationFacade).draft;
  protected readonly activeFlow = inject(ActiveFlow);

  protected readonly done = FlowEvents.Success;
  /**
   * Carried by the event that led here; empty when none came along.
   */
  protected readonly message = this.activeFlow.getData<string>('message') ?? '';
  protected readonly text = this.draft.isDelivered
    ? 'private.carRegistration.information.success.delivered'
    : 'private.carRegistration.information.success.subtitle';
  /**
   * Picks the template's branch. The facade sets it from isSuccessMfa when the transaction
   * answers.
   */
  protected readonly isSuccessProcess = this.draft.isSuccessProcess;
  /** Where another account can be chosen. */
  protected readonly payment = this.draft.isRenewal ? steps.mainCarRegistration : steps.payment;
  /**
   * Built for a failure too, though the template shows them on success alone. That is why paid is
   * read with a question mark: it may not be set.
   */
  protected readonly rows: readonly DetailRow[] = [
    { id: 'total', label: 'private.carRegistration.payment.total', value: this.draft.paid?.amount },
    payerRow('private.carRegistration.review.paymentMethod', this.draft.payer),
    {
      id: 'reference',
      label: 'private.vehicles.reference',
      value: this.draft.paid?.reference,
      copy: this.draft.paid?.reference,
    },
  ];
}
