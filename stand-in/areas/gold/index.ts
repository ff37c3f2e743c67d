/*
 * Joins the collection and trading hours routes with the sample customer and her accounts.
 */
import type { Area } from '#stand-in/bank/area';

import { collectionRoutes } from './collections.ts';
import { accounts, customers } from './samples.ts';
import { tradingHoursRoutes } from './trades.ts';

export const goldArea: Area = {
  routes: [collectionRoutes, tradingHoursRoutes],
  customers,
  accounts,
};
