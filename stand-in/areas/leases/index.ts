import type { Area } from '#stand-in/bank/area';

import { leaseRoutes } from './leases.ts';
import { customers } from './samples.ts';

export const leasesArea: Area = {
  routes: [leaseRoutes],
  customers,
};
