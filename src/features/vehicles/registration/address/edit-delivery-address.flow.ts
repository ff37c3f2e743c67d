import { FlowBase } from '#core/flows/flow-base';
import { FlowOf } from '#core/flows/flow-of';

import { editDeliveryAddress } from './edit-delivery-address.flow-names';

/** Changes where a registration card is sent. Every event ends it; `PersonalInfoFacade` holds the result. */
@FlowOf(editDeliveryAddress)
export class EditDeliveryAddressFlow extends FlowBase {
  deliveryAddressProcess(): void {
    this.endFlow();
  }
}
