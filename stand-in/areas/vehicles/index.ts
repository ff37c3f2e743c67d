import type { Area } from '#stand-in/bank/area';

export const vehiclesArea: Area = {
  routes: [],
};
