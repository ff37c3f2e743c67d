import { provideFlows } from '#core/flows/provide-flows';

import { publicErrors, publicInactiveAccount, somethingWentWrong } from './errors.flow-names';

const texts = { en: () => import('./texts/en'), ar: () => import('./texts/ar') };

export const provideErrorFlows = () => [
  provideFlows(publicErrors, { load: () => import('./errors.flow').then((m) => m.PublicErrorsFlow), texts }),
  provideFlows(publicInactiveAccount, {
    load: () => import('./inactive-account.flow').then((m) => m.PublicInactiveAccountFlow),
    texts,
  }),
  provideFlows(somethingWentWrong, {
    load: () => import('./something-went-wrong.flow').then((m) => m.SomethingWentWrongFlow),
    texts,
  }),
];
