/*
 * Ties the flow, texts and pages of the cash advance to its flow name. The flow, the pages and the
 * texts of its own are imports behind functions, so loading this module loads none of them.
 */
import { journey } from '#core/flows/journey';
import { cardTexts } from '#shared/cards/cards.journey';

import { creditCardTexts } from '../credit-card-texts.journey';
import { privateCashAdvance } from '../credit-cards.flow-names';

export const cashAdvanceJourney = journey(privateCashAdvance, {
  flow: () => import('./cash-advance.flow').then((m) => m.PrivateCashAdvanceFlow),
  texts: [cardTexts, creditCardTexts, { en: () => import('./texts/en'), ar: () => import('./texts/ar') }],
  pages: {
    // The keys are the step names that the flow moves between.
    selectAccount: () => import('./pages/select-account.component').then((m) => m.CashAdvanceSelectAccountComponent),
    selectAmount: () => import('./pages/select-amount.component').then((m) => m.CashAdvanceSelectAmountComponent),
    summary: () => import('./pages/summary.component').then((m) => m.CashAdvanceSummaryComponent),
    success: () => import('./pages/success.component').then((m) => m.CashAdvanceSuccessComponent),
  },
});
