/*
 * Steers the steps of a registration request. A page sends an event named after the step it wants,
 * that step's process method hands it to walk, and walk moves on, ends the flow on success and
 * passes the event to leave with the step before.
 */
import { inject } from '@angular/core';

import { FLOW_NOOP, type FlowAnswer } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { VehicleServiceFlow } from '../parts/vehicle-service.flow';
import { privateCarRegistration } from '../vehicles.flow-names';
import { editDeliveryAddress } from './address/edit-delivery-address.flow-names';
import { CarRegistrationFacade } from './car-registration.facade';

const { steps } = privateCarRegistration;

/**
 * A renewal: main, mainCarRegistration, selectIssue, review, information.
 * A lost card: main, selectIssue, then registrationForm, or statusReport, payment, information.
 */
@FlowOf(privateCarRegistration)
export class CarRegistrationFlow extends VehicleServiceFlow {
  private readonly facade = inject(CarRegistrationFacade);

  override async start(): Promise<FlowAnswer> {
    this.forget();
    return FLOW_NOOP;
  }

  mainProcess(event: FlowEvent): void {
    this.walk(event);
  }

  expirationProcess(event: FlowEvent): void {
    this.walk(event, steps.main);
  }

  mainCarRegistrationProcess(event: FlowEvent): void {
    this.walk(event, steps.main);
  }

  selectIssueProcess(event: FlowEvent): void {
    if (event.name === editDeliveryAddress.flowName) this.openFlow(editDeliveryAddress);
    // A renewal comes here from its fee page and a lost card from main, so the draft decides which
    // step is the one before.
    this.walk(event, this.facade.draft.isRenewal ? steps.mainCarRegistration : steps.main);
  }

  registrationFormProcess(event: FlowEvent): void {
    this.walk(event, steps.selectIssue);
  }

  statusReportProcess(event: FlowEvent): void {
    // Next names no step, so the step after the report is given here.
    if (event.name === FlowEvents.Next) this.goForward(steps.payment);
    this.walk(event, steps.selectIssue);
  }

  paymentProcess(event: FlowEvent): void {
    this.walk(event, steps.statusReport);
  }

  reviewProcess(event: FlowEvent): void {
    this.walk(event, steps.selectIssue);
  }

  /** Back ends the flow here: the page before would pay again. */
  informationProcess(event: FlowEvent): void {
    this.offerCustomerCare(event);
    this.walk(event);
  }

  protected forget(): void {
    this.facade.reset();
  }

  /**
   * The check looks at the keys of steps, and an event that names the current step moves nothing.
   * No branch returns early, so leave receives the event even after a move or an end.
   */
  private walk(event: FlowEvent, stepBefore?: string): void {
    if (event.name in steps && event.name !== this.step) this.goForward(event.name, event.data);
    if (event.name === FlowEvents.Success) this.endFlow();
    this.leave(event, stepBefore);
  }
}
