/*
 * Ties the address flow's names to its class, texts and page, each behind an import function that
 * runs when it is called.
 */
import { journey } from '#core/flows/journey';

import { editDeliveryAddress } from './edit-delivery-address.flow-names';

export const editDeliveryAddressJourney = journey(editDeliveryAddress, {
  flow: () => import('./edit-delivery-address.flow').then((m) => m.EditDeliveryAddressFlow),
  texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  pages: {
    deliveryAddress: () => import('./delivery-address.component').then((m) => m.DeliveryAddressViewComponent),
  },
});
