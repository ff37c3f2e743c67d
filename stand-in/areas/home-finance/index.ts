/*
 * Joins the aftersales and loan routers into the home finance area.
 */
import type { Area } from '#stand-in/bank/area';

import { aftersalesRoutes } from './aftersales.ts';
import { loanRoutes } from './loans.ts';

export const homeFinanceArea: Area = {
  routes: [aftersalesRoutes, loanRoutes],
};
