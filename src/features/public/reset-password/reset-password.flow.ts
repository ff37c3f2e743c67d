import { Flow, FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';

import { publicForgotCredentials } from '../forgot-credentials/forgot-credentials.flow-names';
import { resetPassword } from './reset-password.flow-names';

const { flowName, steps } = resetPassword;

/** After three wrong passwords only a new one helps. A recovery that succeeds ends this flow too. */
@Flow({ driver: 'router', name: flowName, steps: Object.values(steps).map((name) => ({ name })) })
export class ResetPasswordFlow extends FlowBase {
  resetProcess({ name }: FlowEvent): void {
    switch (name) {
      case publicForgotCredentials.flowName:
        return void this.startFlow(name, { flowName });
      case FlowEvents.Back:
        return void this.flowManager.finishFlow(this, {}, { transition: Transition.Back });
    }
  }
}
