/*
 * Ties the freeze flow to its pages and texts through dynamic imports, which load when called.
 */
import { journey } from '#core/flows/journey';
import { cardTexts } from '#shared/cards/cards.journey';

import { privateFreezeCard } from '../debit-cards.flow-names';

export const freezeCardJourney = journey(privateFreezeCard, {
  flow: () => import('./freeze-card.flow').then((m) => m.PrivateFreezeCardFlow),
  texts: [cardTexts, { en: () => import('./texts/en'), ar: () => import('./texts/ar') }],
  pages: {
    // These keys match the step names that the flow moves between.
    first: () => import('./pages/freeze-card-first-view.component').then((m) => m.FreezeCardFirstViewComponent),
    init: () => import('./pages/freeze-card-init-view.component').then((m) => m.FreezeCardInitViewComponent),
  },
});
