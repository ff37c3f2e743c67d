import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { FullLoginFlow } from '#shared/session/full-login-flow';

import { E_SERVICE_SIMAH_FLOWS } from '../e-services.flow-names';

const { flowName, steps } = E_SERVICE_SIMAH_FLOWS;

@FlowOf(E_SERVICE_SIMAH_FLOWS)
export class EServiceSimahFlow extends FullLoginFlow {
  registerProcess({ name }: FlowEvent): void {
    if (name === flowName) this.goForward(steps.success);
    if (name === FlowEvents.Back) this.endFlow();
  }

  successProcess({ name }: FlowEvent): void {
    if (name === flowName) this.goBack(steps.register);
    if (name === FlowEvents.Back) this.endFlow();
  }
}
