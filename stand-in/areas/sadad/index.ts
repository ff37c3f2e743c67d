import { type Area } from '#stand-in/bank/area';

import { billerRoutes } from './billers.ts';
import { billRoutes } from './bills.ts';
import { rechargeRoutes } from './recharge.ts';

export const sadadArea: Area = {
  routes: [billerRoutes, billRoutes, rechargeRoutes],
};
