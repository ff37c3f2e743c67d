import type { Area } from '#stand-in/bank/area';

export const goldArea: Area = {
  routes: [],
};
