/*
 * Binds the flow's name to its class, texts and two pages. Dynamic imports hold back the class,
 * the pages and this folder's texts until the journey's functions are called.
 */
import { journey } from '#core/flows/journey';
import { cardTexts } from '#shared/cards/cards.journey';

import { creditCardTexts } from '../credit-card-texts.journey';
import { privateMobileUpdate } from '../credit-cards.flow-names';

export const mobileUpdateJourney = journey(privateMobileUpdate, {
  flow: () => import('./mobile-update.flow').then((m) => m.PrivateMobileUpdateFlow),
  texts: [cardTexts, creditCardTexts, { en: () => import('./texts/en'), ar: () => import('./texts/ar') }],
  pages: {
    updateMobile: () => import('./pages/mobile-update.component').then((m) => m.MobileUpdateComponent),
    success: () => import('./pages/mobile-update-success.component').then((m) => m.MobileUpdateSuccessComponent),
  },
});
