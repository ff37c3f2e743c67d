/*
 * Describes the address flow as a journey: its class, its texts and its page, each imported on
 * demand.
 */
import { journey } from '#core/flows/journey';

import { deliveryAddressEdit } from './delivery-address-edit.flow-names';

export const deliveryAddressEditJourney = journey(deliveryAddressEdit, {
  flow: () => import('./delivery-address-edit.flow').then((m) => m.DeliveryAddressEditFlow),
  texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  pages: {
    // The key is the step's name in `deliveryAddressEdit.steps`.
    deliveryAddress: () =>
      import('./delivery-address-edit-view.component').then((m) => m.DeliveryAddressEditViewComponent),
  },
});
