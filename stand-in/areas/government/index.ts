import type { Area } from '#stand-in/bank/area';

export const governmentArea: Area = {
  routes: [],
};
