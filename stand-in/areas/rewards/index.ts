import type { Area } from '#stand-in/bank/area';

import { membershipRoutes } from './membership.ts';

export const rewardsArea: Area = {
  routes: [membershipRoutes],
};
