/*
 * Offers the contract routes as an area of their own.
 */
import type { Area } from '#stand-in/bank/area';

import { contractRoutes } from './contracts.ts';

export const takafulArea: Area = {
  routes: [contractRoutes],
};
