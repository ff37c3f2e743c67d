import { cashbackRoutes } from './cashback.ts';
import { membershipRoutes } from './membership.ts';
import type { Area } from '#stand-in/bank/area';

export const rewardsArea: Area = {
  routes: [cashbackRoutes, membershipRoutes],
};
