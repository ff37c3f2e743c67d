import type { Area } from '#stand-in/bank/area';

export const eServicesArea: Area = {
  routes: [],
};
