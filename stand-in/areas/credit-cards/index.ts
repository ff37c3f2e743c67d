import type { Area } from '#stand-in/bank/area';

import { cardRoutes } from './cards.ts';
import { cards, roles } from './samples.ts';

export const creditCardsArea: Area = {
  routes: [cardRoutes],
  cards,
  roles,
};
