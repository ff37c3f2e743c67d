import type { Area } from '#stand-in/bank/area';

import { addressRoutes } from './addresses.ts';

export const personalInfoArea: Area = {
  routes: [addressRoutes],
};
