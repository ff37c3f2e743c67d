import type { Area } from '#stand-in/bank/area';

export const homeFinanceArea: Area = {
  routes: [],
};
