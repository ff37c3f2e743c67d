/*
 * Ties the activation flow to its texts and its two pages, and loads each by a dynamic import when
 * it is needed. The page keys are the step names that the flow and the pages use.
 */
import { journey } from '#core/flows/journey';
import { cardTexts } from '#shared/cards/cards.journey';

import { activateCardsManagement } from '../debit-cards.flow-names';

export const activateCardsJourney = journey(activateCardsManagement, {
  flow: () => import('./activate-cards.flow').then((m) => m.ActivateCardsManagementFlow),
  texts: [cardTexts, { en: () => import('./texts/en'), ar: () => import('./texts/ar') }],
  pages: {
    expiryDate: () => import('./pages/expiry-date-view.component').then((m) => m.ExpiryDateViewComponent),
    cardActivated: () => import('./pages/card-activated-view.component').then((m) => m.CardActivatedViewComponent),
  },
});
