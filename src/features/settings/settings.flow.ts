/*
 * Turns the events of the settings page into moves to other flows. Footer entries leave the
 * settings behind, while options open above them, so that the customer can return. The list of
 * options is derived from the option tables, so an entry added there is routed without a change
 * here.
 */
import { FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { privateDashboard } from '#features/dashboard/dashboard.flow-names';
import { privateNotifications } from '#features/notifications/notifications.flow-names';
import { privateRelationshipManager } from '#features/relationship-manager/relationship-manager.flow-names';

import { privateSettingsDashboard } from './settings.flow-names';
import { appSettingsOptions, BRANCHES, supportOptions } from './settings.options';

const { steps } = privateSettingsDashboard;
/** Every option is a flow, but for the branches, which the page shows in a sheet. */
const features: readonly string[] = [...appSettingsOptions, ...supportOptions]
  .map(({ id }) => id)
  .filter((id) => id !== BRANCHES);

@FlowOf(privateSettingsDashboard)
export class PrivateSettingsDashboardFlow extends FlowBase {
  /** The footer leads on from here, and the phone's back button to where the customer came from. */
  settingsDashboardProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Back) this.endFlow();
    if (name === privateDashboard.flowName) this.handOver(privateDashboard.steps.dashboard);
    if (name === privateNotifications.flowName) this.leaveFor(privateNotifications);
    if (name === steps.comingSoonFeature) this.goForward(name);
    // This name is in neither option table, so it needs its own line, and it opens without a
    // transition.
    if (name === privateRelationshipManager.flowName) this.open(name, Transition.None);
    // The branches id was filtered out of the list and starts nothing.
    if (features.includes(name)) this.open(name, Transition.Forward);
  }

  comingSoonFeatureProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Back) this.goBack(steps.settingsDashboard);
  }

  /**
   * The handlers are synchronous and do not wait for the new flow; void marks the promise as
   * deliberately left alone.
   */
  private open(flowName: string, transition: Transition): void {
    void this.startFlow(flowName, {}, { extras: { transition } });
  }
}
