/*
 * Registers the flow that shows a card's data under the name `privateActivateCard`, with `details`
 * as its one page, loaded on demand.
 */
import { journey } from '#core/flows/journey';
import { cardTexts } from '#shared/cards/cards.journey';

import { privateActivateCard } from '../debit-cards.flow-names';

export const cardDataJourney = journey(privateActivateCard, {
  flow: () => import('./card-data.flow').then((m) => m.PrivateActivateCardFlow),
  texts: [cardTexts, { en: () => import('./texts/en'), ar: () => import('./texts/ar') }],
  pages: {
    details: () => import('./pages/card-details.component').then((m) => m.CardDetailsComponent),
  },
});
