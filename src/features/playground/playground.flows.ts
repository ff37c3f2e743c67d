/*
 * Registers the flow class and its English and Arabic texts under the playground names, each
 * behind a dynamic import.
 */
import { provideFlows } from '#core/flows/provide-flows';

import { playground } from './playground.flow-names';

export const providePlaygroundFlows = () =>
  provideFlows(playground, {
    load: () => import('./playground.flow').then((m) => m.PlaygroundFlow),
    texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  });
