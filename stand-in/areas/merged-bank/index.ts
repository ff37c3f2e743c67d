import type { Area } from '#stand-in/bank/area';

import { accounts, customers, roles } from './samples.ts';
import { mergedBankRoutes } from './steps.ts';

export const mergedBankArea: Area = {
  routes: [mergedBankRoutes],
  customers,
  accounts,
  roles,
};
