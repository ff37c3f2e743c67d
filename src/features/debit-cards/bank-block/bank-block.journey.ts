/*
 * Registers the flow for a card that the bank has blocked, with a page for the choice and one for
 * the lifted block. Flow, pages and the feature's own texts are loaded on demand.
 */
import { journey } from '#core/flows/journey';
import { cardTexts } from '#shared/cards/cards.journey';

import { privateBankTriggeredBlock } from '../debit-cards.flow-names';

export const bankBlockJourney = journey(privateBankTriggeredBlock, {
  flow: () => import('./bank-block.flow').then((m) => m.PrivateBankTriggeredBlockFlow),
  texts: [cardTexts, { en: () => import('./texts/en'), ar: () => import('./texts/ar') }],
  pages: {
    blockedCardOptions: () =>
      import('./pages/blocked-card-options.component').then((m) => m.BlockedCardOptionsComponent),
    unblockSuccess: () => import('./pages/unblock-success.component').then((m) => m.UnblockSuccessComponent),
  },
});
