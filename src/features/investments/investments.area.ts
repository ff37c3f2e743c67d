/*
 * Gathers the journeys of funds, IPOs, portfolios and products into one list, which is what has to
 * grow when the area gets another journey.
 */
import { fundsJourney } from './funds/funds.journey';
import {
  ipoCapitalIncreaseJourney,
  ipoDashboardJourney,
  ipoSellJourney,
  ipoSubscribeJourney,
} from './ipos/ipos.journey';
import { portfoliosJourney } from './portfolios/portfolios.journey';
import { productsJourney } from './products/products.journey';

export const investmentsArea = [
  fundsJourney,
  ipoCapitalIncreaseJourney,
  ipoDashboardJourney,
  ipoSellJourney,
  ipoSubscribeJourney,
  portfoliosJourney,
  productsJourney,
];
