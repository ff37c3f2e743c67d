/*
 * Routes the events of the security menu. The device list is a step of this same flow, while the
 * password, biometrics and voice shortcuts each open a flow of their own. Back ends the flow from
 * the menu, but returns to the menu from the device list.
 */
import { type FlowEvent, FlowEvents, isOwnEvent, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { OfferedFlow } from '#shared/menu/offered-flow';

import {
  privateActivateBiometricId,
  privateChangePassword,
  privateManageBiometricId,
  privateSecurityMenu,
  privateSecurityShortcut,
  privateSettingsDashboard,
} from '../settings.flow-names';
import { appSettingsOptions } from '../settings.options';

const { events, steps } = privateSecurityMenu;

@FlowOf(privateSecurityMenu)
export class SecurityAndPrivacyMenuFlow extends OfferedFlow {
  /**
   * The table that offers this flow, and the id of its entry there.
   */
  protected readonly option = [appSettingsOptions, privateSecurityMenu.flowName] as const;

  menuProcess({ name }: FlowEvent): void {
    switch (name) {
      case FlowEvents.Back:
        return this.endFlow();
      case steps.devices:
        return this.goForward(name);
      case privateChangePassword.flowName:
        return this.openFlow(privateChangePassword);
      case events.activateBiometric:
        return this.openFlow(privateActivateBiometricId);
      case events.manageBiometric:
        return this.openFlow(privateManageBiometricId);
      case events.shortcuts:
        return this.openFlow(privateSecurityShortcut);
      default:
        // Catches an option without a case above. The coming soon page is a step of the settings
        // dashboard, not of this flow, so the event is handed over.
        if (isOwnEvent(name)) this.handOver(privateSettingsDashboard.steps.comingSoonFeature, Transition.Back);
    }
  }

  devicesProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Back || name === FlowEvents.Cancel) this.goBack(steps.menu);
  }
}
