/*
 * Ties each step of the credit cards flow to its page and texts. The flow and the pages come
 * through dynamic imports, so their code loads only when one of these functions is called.
 */
import { journey } from '#core/flows/journey';
import { cardTexts } from '#shared/cards/cards.journey';

import { creditCardTexts } from '../credit-card-texts.journey';
import { privateCreditCards } from '../credit-cards.flow-names';

export const creditCardsJourney = journey(privateCreditCards, {
  flow: () => import('./credit-cards.flow').then((m) => m.PrivateCreditCardsFlow),
  texts: [cardTexts, creditCardTexts],
  pages: {
    // The keys repeat the step names that the flow moves to, so a step renamed there needs the
    // same change here.
    cards: () => import('./pages/credit-cards-list-view.component').then((m) => m.CreditCardsListViewComponent),
    details: () => import('./pages/credit-card-details-view.component').then((m) => m.CreditCardDetailsViewComponent),
    manage: () => import('./pages/credit-cards-manage-view.component').then((m) => m.CreditCardsManageViewComponent),
    estatements: () =>
      import('./pages/credit-card-estatements-view.component').then((m) => m.CreditCardEstatementsViewComponent),
  },
});
