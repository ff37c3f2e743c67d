import type { Area } from '#stand-in/bank/area';

export const esalArea: Area = {
  routes: [],
};
