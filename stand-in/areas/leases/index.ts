import type { Area } from '#stand-in/bank/area';

import { customers } from './samples.ts';

export const leasesArea: Area = {
  routes: [],
  customers,
};
