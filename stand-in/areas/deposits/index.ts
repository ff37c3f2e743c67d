import type { Area } from '#stand-in/bank/area';

export const depositsArea: Area = {
  routes: [],
};
