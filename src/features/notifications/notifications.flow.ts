/*
 * Steers the notice list and the notification settings. Each step has a method named after it with
 * `Process` added, which compares the event's name and moves on, back or out. An event with
 * another name does nothing.
 */
import { FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { privateDashboard } from '#features/dashboard/dashboard.flow-names';
import { privateSettingsDashboard } from '#features/settings/settings.flow-names';
import { appSettingsOptions } from '#features/settings/settings.options';
import { OfferedFlow } from '#shared/menu/offered-flow';

import { privateNotifications, privateNotificationsSettings } from './notifications.flow-names';

const { steps } = privateNotificationsSettings;

@FlowOf(privateNotifications)
export class PrivateNotificationsFlow extends FlowBase {
  /** The footer leads on from here, and the phone's back button to where the customer came from. */
  notificationsListProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Back) this.endFlow();
    if (name === privateDashboard.flowName) this.handOver(privateDashboard.steps.dashboard);
    if (name === privateSettingsDashboard.flowName) this.leaveFor(privateSettingsDashboard);
  }
}

@FlowOf(privateNotificationsSettings)
export class PrivateNotificationsSettingsFlow extends OfferedFlow {
  /**
   * Ties the flow to its entry in the app settings' options, by the flow's name.
   */
  protected readonly option = [appSettingsOptions, privateNotificationsSettings.flowName] as const;

  notificationsSettingsProcess({ name }: FlowEvent): void {
    // The event bears the name of the step to open, so it can be passed on as it is. A new step
    // has to be added to this condition.
    if (name === steps.marketing || name === steps.comingSoonFeature) this.goForward(name);
    if (name === FlowEvents.Back) this.endFlow();
  }

  marketingProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Back) this.goBack(steps.notificationsSettings);
  }

  /**
   * Back leads to the settings here as well, so the marketing step's handling is reused.
   */
  comingSoonFeatureProcess(event: FlowEvent): void {
    this.marketingProcess(event);
  }
}
