/*
 * Describes the showcase as one journey: its flow, its texts in two languages and one page for
 * each step. Everything is given as an import function, so reading this description loads none of
 * it.
 */
import { journey } from '#core/flows/journey';

import { playground } from './playground.flow-names';

export const playgroundJourney = journey(playground, {
  flow: () => import('./playground.flow').then((m) => m.PlaygroundFlow),
  texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  pages: {
    // The keys repeat the step names from playground.steps; a renamed step has to be renamed here
    // too.
    components: () => import('./pages/components/components-view.component').then((m) => m.ComponentsView),
    features: () => import('./pages/features/features-view.component').then((m) => m.FeaturesView),
    native: () => import('./pages/native/native-view.component').then((m) => m.NativeView),
  },
});
