import { FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { publicForgotCredentials } from '../forgot-credentials/forgot-credentials.flow-names';
import { resetPassword } from './reset-password.flow-names';

const { flowName } = resetPassword;

/** After three wrong passwords only a new one helps. A recovery that succeeds ends this flow too. */
@FlowOf(resetPassword)
export class ResetPasswordFlow extends FlowBase {
  resetProcess({ name }: FlowEvent): void {
    switch (name) {
      case publicForgotCredentials.flowName:
        return void this.startFlow(name, { flowName });
      case FlowEvents.Back:
        return this.endFlow();
    }
  }
}
