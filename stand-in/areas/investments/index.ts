/*
 * Joins the fund, IPO and portfolio routes into one investments area.
 */
import type { Area } from '#stand-in/bank/area';

import { fundRoutes } from './funds.ts';
import { ipoRoutes } from './ipos.ts';
import { portfolioRoutes } from './portfolios.ts';

export const investmentsArea: Area = {
  routes: [fundRoutes, ipoRoutes, portfolioRoutes],
};
