/*
 * Binds the flow's name to its class, texts and two pages. The class, the pages and this folder's
 * own texts sit behind dynamic imports, so building the journey does not load them yet.
 */
import { journey } from '#core/flows/journey';
import { cardTexts } from '#shared/cards/cards.journey';

import { creditCardTexts } from '../credit-card-texts.journey';
import { privateSccCardLimitChange } from '../credit-cards.flow-names';

export const sccCardLimitChangeJourney = journey(privateSccCardLimitChange, {
  flow: () => import('./scc-card-limit-change.flow').then((m) => m.PrivateSccCardLimitChangeFlow),
  texts: [cardTexts, creditCardTexts, { en: () => import('./texts/en'), ar: () => import('./texts/ar') }],
  pages: {
    changeLimit: () => import('./pages/scc-card-limit-change.component').then((m) => m.SccCardLimitChangeComponent),
    success: () => import('./pages/success-views.component').then((m) => m.SccCardLimitChangeSuccessComponent),
  },
});
