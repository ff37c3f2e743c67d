import { FlowBase } from '#core/flows/flow-base';
import { FlowOf } from '#core/flows/flow-of';

import { deliveryAddressEdit } from './delivery-address-edit.flow-names';

/** One page, and the way back to where the address is needed. `DeliveryAddressFacade` holds what came of it. */
@FlowOf(deliveryAddressEdit)
export class DeliveryAddressEditFlow extends FlowBase {
  deliveryAddressProcess(): void {
    this.endFlow();
  }
}
