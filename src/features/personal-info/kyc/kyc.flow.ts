/*
 * Moves the customer from the main step to one of three edit steps, then to the review and on to
 * success, with a side path from the personal page to the email steps and back. The methods answer
 * the events of one step each, and the edit steps share leaveEdit. Two fields carry memory across
 * steps: where the review should go back to, and the choices to restore on the personal page.
 */
import { FlowBase } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { privatePersonalInfoEkyc } from '../personal-info.flow-names';

const { steps } = privatePersonalInfoEkyc;
/**
 * The main page sends the step name itself as the event name, so one test covers all three.
 */
const editSteps: readonly string[] = [steps.personalInfo, steps.financialDetails, steps.homeAdress];

@FlowOf(privatePersonalInfoEkyc)
export class PrivatePersonalInfoEkycFlow extends FlowBase {
  private lastEdited: string = steps.main;
  /** The choices on the personal page, which waits while the customer changes the email address. */
  private unsaved: FlowData = {};

  mainProcess({ name }: FlowEvent): void {
    if (editSteps.includes(name)) this.goForward(name);
    if (name === FlowEvents.Confirm) this.goForward(steps.success);
    if (name === FlowEvents.Back) this.endFlow();
  }

  personalInfoProcess(event: FlowEvent): void {
    if (event.name !== steps.email) return this.leaveEdit(event);
    // The data is kept as it came, in the form { unsaved: values }, because the personal page
    // looks it up under that same key when it opens again.
    this.unsaved = event.data ?? {};
    this.goForward(steps.email);
  }

  financialDetailsProcess(event: FlowEvent): void {
    this.leaveEdit(event);
  }

  homeAdressProcess(event: FlowEvent): void {
    this.leaveEdit(event);
  }

  reviewDetailsProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Confirm) this.goForward(steps.success);
    if (name === FlowEvents.Back) this.goBack(this.lastEdited);
  }

  successProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Success || name === FlowEvents.Back) this.endFlow();
  }

  emailProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Confirm) this.goForward(steps.emailVerify);
    if (name === FlowEvents.Back) this.goBack(steps.personalInfo, this.unsaved);
  }

  emailVerifyProcess({ name }: FlowEvent): void {
    if (name === steps.email || name === FlowEvents.Back) this.goBack(steps.personalInfo, this.unsaved);
  }

  private leaveEdit({ name }: FlowEvent): void {
    if (name === FlowEvents.Back || name === FlowEvents.Cancel) this.goBack(steps.main);
    if (name !== FlowEvents.Confirm) return;
    // Noted before moving on, while the current step is still the edit page, so that Back on the
    // review returns there.
    this.lastEdited = this.step;
    this.goForward(steps.reviewDetails, { review: true });
  }
}
