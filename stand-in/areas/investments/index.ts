import type { Area } from '#stand-in/bank/area';

export const investmentsArea: Area = {
  routes: [],
};
