import { goldAccountJourney, buyGoldJourney, sellGoldJourney, collectGoldJourney } from './gold.journey';

export const goldArea = [goldAccountJourney, buyGoldJourney, sellGoldJourney, collectGoldJourney];
