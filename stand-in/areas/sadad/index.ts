import type { Area } from '#stand-in/bank/area';

export const sadadArea: Area = {
  routes: [],
};
