/*
 * Gathers the eSal routes into one area for the bank.
 */
import { type Area } from '#stand-in/bank/area';

import { esalRoutes } from './invoices.ts';

export const esalArea: Area = {
  routes: [esalRoutes],
};
