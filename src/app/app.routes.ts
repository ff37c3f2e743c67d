import type { Routes } from '@angular/router';

import { routesOf } from '#core/flows/journey';
import { playgroundJourney } from '#features/playground/playground.journey';
import { previewsJourney } from '#features/public/previews/previews.journey';
import { publicArea } from '#features/public/public.area';
import { environment } from '#shared/environment/environment';

import { noNetworkErrorJourney } from './errors/no-network/no-network.journey';
import { loggedIn } from './session/logged-in.guard';
import { stayOnHistoryMove } from './start/back-button';

const publicJourneys = [...publicArea, noNetworkErrorJourney, ...(environment.playground ? [previewsJourney] : [])];
const showcaseJourneys = environment.playground ? [playgroundJourney] : [];
const loadPrivateArea = () => import('./private/private.routes');

/** The journeys that are known at the start. The private ones load with the dashboard. */
export const startJourneys = [...publicJourneys, ...showcaseJourneys];
export const loadPrivateJourneys = () => loadPrivateArea().then((m) => m.privateJourneys);

const guarded = { canActivate: [stayOnHistoryMove], canActivateChild: [stayOnHistoryMove] };

export const routes: Routes = [
  { path: '', pathMatch: 'full', canActivate: [stayOnHistoryMove], children: [] },
  { path: 'playground', ...guarded, children: routesOf(showcaseJourneys, 'playground') },
  { path: 'public', ...guarded, children: routesOf(publicJourneys, 'public') },
  {
    path: 'private',
    canActivate: [stayOnHistoryMove, loggedIn],
    canActivateChild: [stayOnHistoryMove, loggedIn],
    loadChildren: () => loadPrivateArea().then((m) => m.privateRoutes),
  },
];
