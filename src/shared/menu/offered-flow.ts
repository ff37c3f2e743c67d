import { inject } from '@angular/core';

import { FLOW_REFUSED, type FlowAnswer } from '#core/flows/flow-base';
import type { FlowData } from '#core/flows/flow-events';

import { FullLoginFlow } from '../session/full-login-flow';
import type { MenuOption } from './menu-option';
import { MenuOptionsFacade } from './menu-options.facade';

/** The bank grants it customer by customer. The menus leave it out for the others, and a link must not get round that. */
export abstract class OfferedFlow extends FullLoginFlow {
  private readonly menuOptions = inject(MenuOptionsFacade);

  /** The option that leads here: its menu and its id. */
  protected abstract readonly option: readonly [menu: readonly MenuOption[], id: string];

  override start(data: FlowData): Promise<FlowAnswer> {
    return this.menuOptions.getEnabledFeatures(...this.option) ? super.start(data) : Promise.resolve(FLOW_REFUSED);
  }
}
