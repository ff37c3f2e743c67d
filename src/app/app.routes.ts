/*
 * Splits the pages into what is bundled at the start and what is imported on demand, and offers
 * both as journeys for the flow engine and as routes for the router. The public journeys feed both
 * lists from one array, so they cannot drift apart.
 */
import type { Routes } from '@angular/router';

import { type Journey, routesOf } from '#core/flows/journey';
import { publicArea } from '#features/public/public.area';
import { environment } from '#shared/environment/environment';

import { noNetworkErrorJourney } from './errors/no-network/no-network.journey';
import { loggedIn } from './session/logged-in.guard';
import { stayOnHistoryMove } from './start/back-button';

/**
 * Called for the journeys and again for the routes; a repeated dynamic import gives the same
 * module, so the code loads once.
 */
const loadPrivateArea = () => import('./private/private.routes');
const loadShowcase = () => import('./showcase');

/** The journeys that are known at the start. */
export const startJourneys = [...publicArea, noNetworkErrorJourney];

/** The private ones, which load with the dashboard. */
export async function loadFurtherJourneys(): Promise<readonly Journey[]> {
  const { privateJourneys } = await loadPrivateArea();
  // The showcase is imported here only if the environment has the playground switched on.
  return environment.playground ? [...privateJourneys, ...(await loadShowcase()).showcaseJourneys] : privateJourneys;
}

/**
 * The first guard list covers the route itself, the second moves between its children. The private
 * route writes out its own lists because it also needs loggedIn.
 */
const guarded = { canActivate: [stayOnHistoryMove], canActivateChild: [stayOnHistoryMove] };

/**
 * The first match wins, and the empty path needs pathMatch 'full', since as a prefix it would
 * match every address.
 */
export const routes: Routes = [
  { path: '', pathMatch: 'full', canActivate: [stayOnHistoryMove], children: [] },
  { path: 'playground', ...guarded, loadChildren: () => loadShowcase().then((m) => m.showcaseRoutes) },
  { path: 'public', ...guarded, children: routesOf(startJourneys, 'public') },
  {
    path: 'private',
    canActivate: [stayOnHistoryMove, loggedIn],
    canActivateChild: [stayOnHistoryMove, loggedIn],
    loadChildren: () => loadPrivateArea().then((m) => m.privateRoutes),
  },
];
