/*
 * Ties the insurance flow to its texts and to one page for each of its steps. Flow, pages and this
 * feature's own texts are given as import functions, so their code is loaded when it is asked for
 * and not together with this file.
 */
import { journey } from '#core/flows/journey';
import { cardTexts } from '#shared/cards/cards.journey';

import { creditCardTexts } from '../credit-card-texts.journey';
import { privateCardInsurance } from '../credit-cards.flow-names';

export const cardInsuranceJourney = journey(privateCardInsurance, {
  flow: () => import('./card-insurance.flow').then((m) => m.PrivateCardInsuranceFlow),
  texts: [cardTexts, creditCardTexts, { en: () => import('./texts/en'), ar: () => import('./texts/ar') }],
  pages: {
    // The keys are the step names that the flow moves between, so a renamed step has to be renamed
    // here as well.
    intro: () => import('./pages/intro.component').then((m) => m.CardInsuranceIntroComponent),
    types: () => import('./pages/types.component').then((m) => m.CardInsuranceTypesComponent),
    summary: () => import('./pages/confirm-views.component').then((m) => m.CardInsuranceSummaryComponent),
    success: () => import('./pages/success.component').then((m) => m.CardInsuranceSuccessComponent),
    plan: () => import('./pages/plan.component').then((m) => m.CardInsurancePlanComponent),
    // Comes from the same module as the summary page, so the two share one import.
    remove: () => import('./pages/confirm-views.component').then((m) => m.CardInsuranceCancelComponent),
  },
});
