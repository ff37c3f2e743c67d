/*
 * Ties the limit flow to its class, texts and pages, each behind a dynamic import so that it loads
 * on demand.
 */
import { journey } from '#core/flows/journey';
import { cardTexts } from '#shared/cards/cards.journey';

import { creditCardTexts } from '../credit-card-texts.journey';
import { privateCreditCardLimit } from '../credit-cards.flow-names';

export const creditCardLimitJourney = journey(privateCreditCardLimit, {
  flow: () => import('./credit-card-limit.flow').then((m) => m.PrivateCreditCardLimitFlow),
  texts: [cardTexts, creditCardTexts, { en: () => import('./texts/en'), ar: () => import('./texts/ar') }],
  pages: {
    // The keys of the pages are the step names that the flow moves between, so renaming a step
    // means changing both places, and a new step needs its page here.
    limit: () => import('./pages/card-limit-view.component').then((m) => m.CreditCardLimitViewComponent),
    reduce: () => import('./pages/reduce-view.component').then((m) => m.CreditCardLimitReduceViewComponent),
    success: () => import('./pages/success-views.component').then((m) => m.CreditCardLimitSuccessViewComponent),
    increase: () => import('./pages/increase-view.component').then((m) => m.CreditCardLimitIncreaseViewComponent),
    summary: () => import('./pages/summary-view.component').then((m) => m.CreditCardLimitSummaryViewComponent),
  },
});
