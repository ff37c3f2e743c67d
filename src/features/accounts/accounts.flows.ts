/*
 * Registers the accounts flow with its English and Arabic texts, each loaded by its own dynamic
 * import.
 */
import { provideFlows } from '#core/flows/provide-flows';

import { privateAccounts } from './accounts.flow-names';

export const provideAccountsFlows = () =>
  provideFlows(privateAccounts, {
    load: () => import('./accounts.flow').then((m) => m.PrivateAccountsFlow),
    texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  });
