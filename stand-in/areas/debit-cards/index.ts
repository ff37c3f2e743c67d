import type { Area } from '#stand-in/bank/area';

import { emergencyCashRoutes } from './emergency-cash.ts';
import { cards, roles } from './samples.ts';

export const debitCardsArea: Area = {
  routes: [emergencyCashRoutes],
  cards,
  roles,
};
