import { journey } from '#core/flows/journey';
import { cardTexts } from '#shared/cards/cards.journey';

import { privateActivateDebitCard } from '../debit-cards.flow-names';

export const cardsHubJourney = journey(privateActivateDebitCard, {
  flow: () => import('./hub.flow').then((m) => m.PrivateActivateDebitCardFlow),
  texts: [cardTexts, { en: () => import('../texts/en'), ar: () => import('../texts/ar') }],
  pages: {
    cards: () => import('./pages/debit-card-list.component').then((m) => m.DebitCardListComponent),
    details: () => import('./pages/debit-card-details.component').then((m) => m.DebitCardDetailsComponent),
    changePinRestriction: () =>
      import('./pages/change-pin-restriction.component').then((m) => m.ChangePinRestrictionComponent),
    manage: () => import('./pages/card-manage.component').then((m) => m.CardManageComponent),
    limit: () => import('./pages/card-limit.component').then((m) => m.CardLimitComponent),
    success: () => import('./pages/card-success.component').then((m) => m.CardSuccessComponent),
    link: () => import('./pages/card-link.component').then((m) => m.CardLinkComponent),
  },
});
