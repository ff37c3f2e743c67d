import { inject } from '@angular/core';

import { type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { privateChangePassword } from '../../settings.flow-names';
import { SecurityAndPrivacyFacade } from '../security-and-privacy.facade';

const { steps } = privateChangePassword;

@FlowOf(privateChangePassword)
export class SecurityAndPrivacyChangePasswordFlow extends FlowBase {
  private readonly facade = inject(SecurityAndPrivacyFacade);

  /** No password outlives the journey. */
  override finish(): Promise<FlowAnswer> {
    this.facade.reset();
    return super.finish();
  }

  changePasswordProcess({ name, data }: FlowEvent): void {
    if (name === steps.success || name === steps.error) this.goForward(name, data);
    if (name === FlowEvents.Back) this.endFlow();
  }

  errorProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Cancel || name === FlowEvents.Back) this.goBack(steps.changePassword);
  }

  successProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Confirm || name === FlowEvents.Back) this.endFlow();
  }
}
