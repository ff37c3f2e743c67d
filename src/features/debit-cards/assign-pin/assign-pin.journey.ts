/*
 * Registers the PIN change under its flow name. The flow class, both pages and the feature's own
 * texts sit behind dynamic imports, so that their code is fetched only when a loader is called.
 */
import { journey } from '#core/flows/journey';
import { cardTexts } from '#shared/cards/cards.journey';

import { privateAssignPin } from '../debit-cards.flow-names';

export const assignPinJourney = journey(privateAssignPin, {
  flow: () => import('./assign-pin.flow').then((m) => m.PrivateAssignPinFlow),
  texts: [cardTexts, { en: () => import('./texts/en'), ar: () => import('./texts/ar') }],
  pages: {
    main: () => import('./pages/assign-pin-main.component').then((m) => m.AssignPinMainComponent),
    success: () => import('./pages/assign-pin-success.component').then((m) => m.AssignPinSuccessComponent),
  },
});
