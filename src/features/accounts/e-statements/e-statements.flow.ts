import { inject } from '@angular/core';

import { FLOW_NOOP, FLOW_REFUSED, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { AccountsFacade } from '#shared/accounts/accounts.facade';

import { privateEStatements } from './e-statements.flow-names';

@FlowOf(privateEStatements)
export class PrivateEStatementsFlow extends FlowBase {
  private readonly accountsFacade = inject(AccountsFacade);

  override async start(): Promise<FlowAnswer> {
    return (await this.accountsFacade.whenSelected()) ? FLOW_NOOP : FLOW_REFUSED;
  }

  eStatementsProcess({ name }: FlowEvent): void {
    if (name === privateEStatements.steps.eStatements) this.goForward(name);
    if (name === FlowEvents.Back) this.endFlow();
  }
}
