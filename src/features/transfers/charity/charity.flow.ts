import { FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { privateCharity } from './charity.flow-names';

const { steps } = privateCharity;

/** A donation, on top of the transfer that has chosen its amount and its charity. */
@FlowOf(privateCharity)
export class PrivateCharityFlow extends FlowBase {
  detailsPageProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next) this.goForward(steps.confirm);
    if (name === FlowEvents.Back) this.endFlow();
  }

  confirmProcess({ name }: FlowEvent): void {
    if (name === steps.charitySuccess || name === steps.charityFailed) this.goForward(name);
    if (name === FlowEvents.Back) this.goBack(steps.detailsPage);
    if (name === FlowEvents.Cancel) this.endFlow();
  }

  /** The transfer below has come to its end, too. */
  charitySuccessProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Success || name === FlowEvents.Back) this.handOver(FlowEvents.Cancel);
  }

  charityFailedProcess(event: FlowEvent): void {
    if (event.name === steps.detailsPage) this.goBack(event.name);
    else if (event.name === steps.charitySuccess) this.goForward(event.name);
    else this.charitySuccessProcess(event);
  }
}
