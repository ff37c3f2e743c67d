import type { Area } from '#stand-in/bank/area';

import { cashbackRoutes } from './cashback.ts';
import { membershipRoutes } from './membership.ts';

export const rewardsArea: Area = {
  routes: [cashbackRoutes, membershipRoutes],
};
