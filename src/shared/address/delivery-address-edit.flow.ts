import { Flow, FlowBase } from '#core/flows/flow-base';
import { Transition } from '#core/flows/flow-events';

import { deliveryAddressEdit } from './delivery-address-edit.flow-names';

const { flowName, steps } = deliveryAddressEdit;

/** One page, and the way back to where the address is needed. `DeliveryAddressFacade` holds what came of it. */
@Flow({ driver: 'router', name: flowName, steps: [{ name: steps.deliveryAddress }] })
export class DeliveryAddressEditFlow extends FlowBase {
  deliveryAddressProcess(): void {
    void this.flowManager.finishFlow(this, {}, { transition: Transition.Back });
  }
}
