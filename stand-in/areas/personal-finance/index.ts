import type { Area } from '#stand-in/bank/area';

export const personalFinanceArea: Area = {
  routes: [],
};
