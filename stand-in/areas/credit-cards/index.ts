import type { Area } from '#stand-in/bank/area';

export const creditCardsArea: Area = {
  routes: [],
};
