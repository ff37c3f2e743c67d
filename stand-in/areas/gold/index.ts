import type { Area } from '#stand-in/bank/area';
import { collectionRoutes } from './collections.ts';
import { tradingHoursRoutes } from './trades.ts';
import { customers, accounts } from './samples.ts';

export const goldArea: Area = {
  routes: [collectionRoutes, tradingHoursRoutes],
  customers,
  accounts,
};
