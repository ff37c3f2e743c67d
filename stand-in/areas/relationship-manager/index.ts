import type { Area } from '#stand-in/bank/area';

export const relationshipManagerArea: Area = {
  routes: [],
};
