import type { Area } from '#stand-in/bank/area';

export const leasesArea: Area = {
  routes: [],
};
