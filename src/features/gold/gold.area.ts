/*
 * Gathers the four gold journeys into one list.
 */
import { buyGoldJourney, collectGoldJourney, goldAccountJourney, sellGoldJourney } from './gold.journey';

export const goldArea = [goldAccountJourney, buyGoldJourney, sellGoldJourney, collectGoldJourney];
