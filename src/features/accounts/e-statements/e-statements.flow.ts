import { Flow, FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';

import { privateEStatements } from './e-statements.flow-names';

const { flowName, steps } = privateEStatements;

@Flow({ driver: 'router', name: flowName, steps: [{ name: steps.eStatements }] })
export class PrivateEStatementsFlow extends FlowBase {
  eStatementsProcess({ name }: FlowEvent): void {
    switch (name) {
      case steps.eStatements:
        return void this.startStep(name, { extras: { transition: Transition.Forward } });
      case FlowEvents.Back:
        return void this.flowManager.finishFlow(this, {}, { transition: Transition.Back });
    }
  }
}
