/*
 * Ends the voice shortcuts flow on Back and ignores other events, since the page talks to the
 * phone directly.
 */
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { OfferedFlow } from '#shared/menu/offered-flow';

import { privateSecurityShortcut } from '../../settings.flow-names';
import { securityAndPrivacyMenuOptions } from '../../settings.options';

@FlowOf(privateSecurityShortcut)
export class SecurityAndPrivacyShortcutFlow extends OfferedFlow {
  /**
   * The option's id is 'shortcuts', unlike the flow name securityShortcut, so flowName would not
   * find it.
   */
  protected readonly option = [securityAndPrivacyMenuOptions, 'shortcuts'] as const;

  shortcutProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Back) this.endFlow();
  }
}
