/*
 * Decides where each step of the two incident flows leads. Every handler is named after its step
 * with Process added, receives the events of that step and compares their names. The list flow
 * opens the flow for a new complaint, which runs from the first page through the further details
 * to the success page.
 */
import { inject } from '@angular/core';

import { type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { privateAddIncident, privateIncidentsAndComplaints } from './incidents.flow-names';
import { IncidentsAndComplaintsFacade } from './incidents-and-complaints.facade';

const { steps } = privateAddIncident;

@FlowOf(privateIncidentsAndComplaints)
export class PrivateIncidentsAndComplaintsFlow extends FlowBase {
  incidentsAndComplaintsListProcess({ name }: FlowEvent): void {
    if (name === privateAddIncident.flowName) this.openFlow(privateAddIncident);
    if (name === FlowEvents.Back) this.endFlow();
  }
}

@FlowOf(privateAddIncident)
export class PrivateAddIncidentFlow extends FlowBase {
  private readonly facade = inject(IncidentsAndComplaintsFacade);

  /** Not at the start, for which a transaction may have been handed over. The pages keep the draft that they show. */
  override finish(): Promise<FlowAnswer> {
    // The reset comes first, and the answer of the base class is passed on unchanged.
    this.facade.reset();
    return super.finish();
  }

  addIncidentNewProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next) this.goForward(steps.addIncidentFurtherDetails);
    if (name === FlowEvents.Back || name === FlowEvents.Cancel) this.endFlow();
  }

  addIncidentFurtherDetailsProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next) this.goForward(steps.addIncidentSuccess);
    if (name === FlowEvents.Back) this.goBack(steps.addIncidentNew);
    if (name === FlowEvents.Cancel) this.endFlow();
  }

  /**
   * Back ends the flow here too, since the step before holds the form of a complaint that has
   * already been sent.
   */
  addIncidentSuccessProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Confirm || name === FlowEvents.Back) this.endFlow();
  }
}
