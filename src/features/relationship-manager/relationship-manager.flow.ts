/*
 * Decides which step follows which when a customer arranges a call. Pages send named events, and
 * the method for the current step turns them into a move forward, a move back or the end. Several
 * events carry the name of the step they lead to, so the name can be passed straight on. Names a
 * method doesn't list have no effect.
 */
import { inject } from '@angular/core';

import { FLOW_REFUSED, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { LoginFacade } from '#shared/session/login.facade';

import { RelationshipManagerFacade } from './relationship-manager.facade';
import { privateRelationshipManager } from './relationship-manager.flow-names';

const { steps } = privateRelationshipManager;

@FlowOf(privateRelationshipManager)
export class PrivateRelationshipManagerFlow extends FlowBase {
  private readonly facade = inject(RelationshipManagerFacade);
  private readonly loginFacade = inject(LoginFacade);

  override async start(data: FlowData): Promise<FlowAnswer> {
    // Not every customer has a manager, and a link must not lead to nobody.
    if (!this.loginFacade.userDataResponse.value?.showRMInformation) return FLOW_REFUSED;
    // Comes after the refusal, so a refused start leaves the draft alone, and before super.start,
    // so the first page already finds an empty one.
    this.facade.forgetDraft();
    return super.start(data);
  }

  landingProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next) this.goForward(steps.selectType);
    // There is no earlier step to return to, so Back ends the flow just as Cancel does.
    if (name === FlowEvents.Cancel || name === FlowEvents.Back) this.endFlow();
  }

  selectTypeProcess({ name }: FlowEvent): void {
    // A requested call back arrives as success and skips the two video steps.
    if (name === steps.success || name === steps.scheduleVideoCall) this.goForward(name);
    if (name === FlowEvents.Back) this.goBack(steps.landing);
    if (name === FlowEvents.Cancel) this.endFlow();
  }

  scheduleVideoCallProcess({ name }: FlowEvent): void {
    if (name === steps.privateVideoChat) this.goForward(name);
    if (name === FlowEvents.Back) this.goBack(steps.selectType);
    if (name === FlowEvents.Cancel) this.endFlow();
  }

  privateVideoChatProcess({ name }: FlowEvent): void {
    if (name === steps.success) this.goForward(name);
    if (name === FlowEvents.Back) this.goBack(steps.scheduleVideoCall);
    if (name === FlowEvents.Cancel) this.endFlow();
  }

  successProcess({ name }: FlowEvent): void {
    // Back ends the flow here too, so the customer isn't led back to a form whose request has
    // already gone out.
    if (name === FlowEvents.Confirm || name === FlowEvents.Back) this.endFlow();
  }
}
