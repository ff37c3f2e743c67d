import type { Area } from '#stand-in/bank/area';

import { addressRoutes } from './addresses.ts';
import { roles } from './samples.ts';

export const personalInfoArea: Area = {
  routes: [addressRoutes],
  roles,
};
