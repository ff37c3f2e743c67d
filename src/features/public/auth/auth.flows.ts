/*
 * Registers the auth flow with its lazily loaded class and its English and Arabic texts.
 */
import { provideFlows } from '#core/flows/provide-flows';

import { publicAuth } from './auth.flow-names';

export const provideAuthFlows = () =>
  provideFlows(publicAuth, {
    load: () => import('./auth.flow').then((m) => m.PublicAuthFlow),
    texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  });
