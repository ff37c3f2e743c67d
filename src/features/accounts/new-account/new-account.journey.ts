/*
 * Describes the opening of a current and of a gold account as two journeys, each with its flow
 * class, texts and pages. They have the end of the road in common, but each has a form and result
 * pages of its own.
 */
import { journey } from '#core/flows/journey';

import { privateNewAccount, privateNewGoldAccount } from './new-account.flow-names';

const texts = { en: () => import('./texts/en'), ar: () => import('./texts/ar') };

export const newAccountJourney = journey(privateNewAccount, {
  flow: () => import('./new-account.flow').then((m) => m.PrivateNewAccountFlow),
  texts,
  pages: {
    // Only this journey has the choice of the kind; a gold account has been chosen before its own
    // journey begins.
    select: () =>
      import('./pages/select/new-account-select-view.component').then((m) => m.NewAccountSelectViewComponent),
    purpose: () =>
      import('./pages/details/new-account-details-view.component').then((m) => m.NewAccountDetailsViewComponent),
    success: () => import('./pages/success/success-views').then((m) => m.NewAccountSuccessViewComponent),
    summary: () => import('./pages/summary/summary-views').then((m) => m.NewAccountSummaryViewComponent),
  },
});

export const newGoldAccountJourney = journey(privateNewGoldAccount, {
  flow: () => import('./new-account.flow').then((m) => m.PrivateNewGoldAccountFlow),
  texts,
  pages: {
    purpose: () =>
      import('./pages/gold-details/new-gold-account-details-view.component').then(
        (m) => m.NewGoldAccountDetailsViewComponent,
      ),
    // The result pages of both kinds share their modules, and the exported class tells them apart.
    success: () => import('./pages/success/success-views').then((m) => m.NewGoldAccountSuccessViewComponent),
    summary: () => import('./pages/summary/summary-views').then((m) => m.GoldAccountSummaryViewComponent),
  },
});
