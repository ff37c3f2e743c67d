/*
 * Ties the PIN flow to its class, texts and single page, the flow's own parts being imported only
 * when asked for.
 */
import { journey } from '#core/flows/journey';
import { cardTexts } from '#shared/cards/cards.journey';

import { privateViewPin } from '../debit-cards.flow-names';

export const viewPinJourney = journey(privateViewPin, {
  flow: () => import('./view-pin.flow').then((m) => m.PrivateViewPinFlow),
  texts: [cardTexts, { en: () => import('./texts/en'), ar: () => import('./texts/ar') }],
  pages: {
    main: () => import('./pages/view-pin.component').then((m) => m.ViewPinComponent),
  },
});
