/*
 * Maps each step of the showcase to the page component it shows, keyed by step name and imported
 * only when the loader is called.
 */
import { flowRoutes } from '#core/flows/provide-flows';

import { playground } from './playground.flow-names';

export const playgroundRoutes = flowRoutes(playground, {
  components: () => import('./pages/components/components-view.component').then((m) => m.ComponentsView),
  features: () => import('./pages/features/features-view.component').then((m) => m.FeaturesView),
  native: () => import('./pages/native/native-view.component').then((m) => m.NativeView),
});
