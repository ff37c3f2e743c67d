import type { Area } from '#stand-in/bank/area';

import { accounts, customers } from './samples.ts';

export const goldArea: Area = {
  routes: [],
  customers,
  accounts,
};
