import type { Area } from '#stand-in/bank/area';

export const settingsArea: Area = {
  routes: [],
};
