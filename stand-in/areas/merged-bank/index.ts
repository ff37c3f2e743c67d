/*
 * Gathers the routes and the sample data for the merged bank into one area.
 */
import type { Area } from '#stand-in/bank/area';

import { activationRoutes } from './activation';
import { accounts, customers, roles } from './samples.ts';
import { mergedBankRoutes } from './steps.ts';

export const mergedBankArea: Area = {
  routes: [activationRoutes, mergedBankRoutes],
  customers,
  accounts,
  roles,
};
