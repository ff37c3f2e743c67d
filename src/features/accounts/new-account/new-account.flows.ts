/*
 * Registers the two opening flows with their shared texts. Both classes come from one module, so
 * once one flow is loaded the other needs no further download.
 */
import { provideFlows } from '#core/flows/provide-flows';

import { privateNewAccount, privateNewGoldAccount } from './new-account.flow-names';

const texts = { en: () => import('./texts/en'), ar: () => import('./texts/ar') };

export const provideNewAccountFlows = () => [
  provideFlows(privateNewAccount, {
    load: () => import('./new-account.flow').then((m) => m.PrivateNewAccountFlow),
    texts,
  }),
  provideFlows(privateNewGoldAccount, {
    load: () => import('./new-account.flow').then((m) => m.PrivateNewGoldAccountFlow),
    texts,
  }),
];
