/*
 * Builds the routes of the address flow, with its page behind a dynamic import.
 */
import { flowRoutes } from '#core/flows/provide-flows';

import { deliveryAddressEdit } from './delivery-address-edit.flow-names';

export const deliveryAddressEditRoutes = flowRoutes(deliveryAddressEdit, {
  deliveryAddress: () =>
    import('./delivery-address-edit-view.component').then((m) => m.DeliveryAddressEditViewComponent),
});
