/*
 * Bundles the routes for leases, their payments and early settlements, with the sample customer,
 * into one area.
 */
import type { Area } from '#stand-in/bank/area';

import { earlySettlementRoutes } from './early-settlements.ts';
import { leaseRoutes } from './leases.ts';
import { paymentRoutes } from './payments.ts';
import { customers } from './samples.ts';

export const leasesArea: Area = {
  routes: [earlySettlementRoutes, leaseRoutes, paymentRoutes],
  customers,
};
