import type { Area } from '#stand-in/bank/area';

import { mergedBankRoutes } from './steps.ts';

export const mergedBankArea: Area = {
  routes: [mergedBankRoutes],
};
