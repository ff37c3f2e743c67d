import { FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { privateAddMobile, privateSADADMobilePage, privateSadadRecharge } from '../mobile-recharge.flow-names';

@FlowOf(privateSADADMobilePage)
export class PrivateSadadMobileFlow extends FlowBase {
  mobilePageProcess({ name }: FlowEvent): void {
    if (name === privateSadadRecharge.flowName) this.openFlow(privateSadadRecharge);
    if (name === privateAddMobile.flowName) this.openFlow(privateAddMobile);
    if (name === FlowEvents.Back || name === FlowEvents.Success) this.endFlow();
  }
}
