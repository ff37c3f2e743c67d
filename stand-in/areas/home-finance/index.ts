import type { Area } from '#stand-in/bank/area';

import { loanRoutes } from './loans.ts';

export const homeFinanceArea: Area = {
  routes: [loanRoutes],
};
