/*
 * Leads both letters through the same two steps. The event that a page sends decides where to go,
 * and the two classes differ only in the names they are registered under.
 */
import { FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { privateIssueBalanceCertificate, privateIssueIbanLetter } from './letters.flow-names';

/**
 * Taken from one letter but used for both, which works as long as the two name their steps alike.
 */
const { steps } = privateIssueIbanLetter;

/** The road to any letter: choose the account, then get the letter. */
abstract class LetterFlow extends FlowBase {
  mainProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next) this.goForward(steps.success);
    if (name === FlowEvents.Back) this.endFlow();
  }

  successProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Confirm) this.goForward(steps.main);
    // The last page sends Back when the customer is done, so it ends the flow instead of returning
    // to the account.
    if (name === FlowEvents.Back) this.endFlow();
  }
}

@FlowOf(privateIssueIbanLetter)
export class PrivateIssueIbanLetterFlow extends LetterFlow {}

@FlowOf(privateIssueBalanceCertificate)
export class PrivateIssueBalanceCertificateFlow extends LetterFlow {}
