import type { Area } from '#stand-in/bank/area';
import { cards, roles } from './samples.ts';
import { cardRoutes } from './cards.ts';

export const creditCardsArea: Area = {
  routes: [cardRoutes],
  cards,
  roles,
};
