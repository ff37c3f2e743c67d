import { routesOf } from '#core/flows/journey';
import { playgroundJourney } from '#features/playground/playground.journey';
import { previewsJourney } from '#features/public/previews/previews.journey';

/** What only developers and testers open. The build for customers leaves out all that nothing else needs. */
export const showcaseJourneys = [playgroundJourney, previewsJourney];
export const showcaseRoutes = routesOf(showcaseJourneys, 'playground');
