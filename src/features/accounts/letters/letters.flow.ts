import { Flow, FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';

import { privateIssueBalanceCertificate, privateIssueIbanLetter } from './letters.flow-names';

const { steps } = privateIssueIbanLetter;
const stepsInOrder = [{ name: steps.main }, { name: steps.success }];

/** The road to any letter: choose the account, then get the letter. */
abstract class LetterFlow extends FlowBase {
  mainProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next) this.goTo(steps.success);
    if (name === FlowEvents.Back) this.leave();
  }

  successProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Confirm) this.goTo(steps.main);
    if (name === FlowEvents.Back) this.leave();
  }

  private goTo(step: string): void {
    void this.startStep(step, { extras: { transition: Transition.Forward } });
  }
  private leave(): void {
    void this.flowManager.finishFlow(this, {}, { transition: Transition.Back });
  }
}

@Flow({ driver: 'router', name: privateIssueIbanLetter.flowName, steps: stepsInOrder })
export class PrivateIssueIbanLetterFlow extends LetterFlow {}

@Flow({ driver: 'router', name: privateIssueBalanceCertificate.flowName, steps: stepsInOrder })
export class PrivateIssueBalanceCertificateFlow extends LetterFlow {}
