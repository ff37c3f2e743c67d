/*
 * Steers a password change between its form and the two result pages. The form step passes success
 * or error on together with its data, the error page leads back to the form, and the success page
 * ends the flow.
 */
import { inject } from '@angular/core';

import type { FlowAnswer } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents, isOwnEvent, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { OfferedFlow } from '#shared/menu/offered-flow';

import { privateChangePassword, privateSettingsDashboard } from '../../settings.flow-names';
import { securityAndPrivacyMenuOptions } from '../../settings.options';
import { SecurityAndPrivacyFacade } from '../security-and-privacy.facade';

const { steps } = privateChangePassword;

@FlowOf(privateChangePassword)
export class SecurityAndPrivacyChangePasswordFlow extends OfferedFlow {
  private readonly facade = inject(SecurityAndPrivacyFacade);
  protected readonly option = [securityAndPrivacyMenuOptions, privateChangePassword.flowName] as const;

  /** No password outlives the journey. */
  override finish(): Promise<FlowAnswer> {
    // Comes before super.finish(), so the facade has been reset even if finishing fails.
    this.facade.reset();
    return super.finish();
  }

  /**
   * The data travels with the step because the rejection page reads its message from the active
   * flow. An event named changePassword matches no branch and does nothing; another name that
   * isOwnEvent accepts goes to the settings' coming soon page.
   */
  changePasswordProcess({ name, data }: FlowEvent): void {
    if (name === steps.success || name === steps.error) this.goForward(name, data);
    else if (name === FlowEvents.Back) this.endFlow();
    else if (name !== steps.changePassword && isOwnEvent(name))
      this.handOver(privateSettingsDashboard.steps.comingSoonFeature, Transition.Back);
  }

  errorProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Cancel || name === FlowEvents.Back) this.goBack(steps.changePassword);
  }

  successProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Confirm || name === FlowEvents.Back) this.endFlow();
  }
}
