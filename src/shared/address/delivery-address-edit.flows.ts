/*
 * Registers the address flow with its English and Arabic texts, each behind a dynamic import that
 * runs on demand.
 */
import { provideFlows } from '#core/flows/provide-flows';

import { deliveryAddressEdit } from './delivery-address-edit.flow-names';

export const provideDeliveryAddressEditFlow = () =>
  provideFlows(deliveryAddressEdit, {
    load: () => import('./delivery-address-edit.flow').then((m) => m.DeliveryAddressEditFlow),
    texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  });
