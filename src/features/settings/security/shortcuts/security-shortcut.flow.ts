import { FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { privateSecurityShortcut } from '../../settings.flow-names';

@FlowOf(privateSecurityShortcut)
export class SecurityAndPrivacyShortcutFlow extends FlowBase {
  shortcutProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Back) this.endFlow();
  }
}
