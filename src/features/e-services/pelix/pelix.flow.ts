import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { FullLoginFlow } from '#shared/session/full-login-flow';

import { eservicePelixManage, eservicePelixRegister } from '../e-services.flow-names';

const REGISTERED = 'private.e_service_pelix.success.registered';
const DELETED = 'private.e_service_pelix.success.deleted';

@FlowOf(eservicePelixRegister)
export class EservicePelixRegisterFlow extends FullLoginFlow {
  registerProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Success) this.goForward(name, { message: REGISTERED });
    if (name === FlowEvents.Back) this.endFlow();
  }

  successProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Back) this.endFlow();
  }
}

@FlowOf(eservicePelixManage)
export class EservicePelixManageFlow extends FullLoginFlow {
  activeQrProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Success) this.goForward(name, { message: DELETED });
    if (name === eservicePelixManage.steps.succesPrimary) this.goForward(name);
    if (name === eservicePelixRegister.flowName) this.openFlow(eservicePelixRegister);
    if (name === FlowEvents.Back || name === FlowEvents.Cancel) this.endFlow();
  }

  successProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Back) this.endFlow();
  }

  succesPrimaryProcess(event: FlowEvent): void {
    this.successProcess(event);
  }
}
