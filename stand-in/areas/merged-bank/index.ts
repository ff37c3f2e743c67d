import type { Area } from '#stand-in/bank/area';

import { mergedBankRoutes } from './steps.ts';
import { customers, accounts, roles } from './samples.ts';

export const mergedBankArea: Area = {
  routes: [mergedBankRoutes],
  customers,
  accounts,
  roles,
};
