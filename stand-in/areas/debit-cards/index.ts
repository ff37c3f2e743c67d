import type { Area } from '#stand-in/bank/area';

import { emergencyCashRoutes } from './emergency-cash.ts';

export const debitCardsArea: Area = {
  routes: [emergencyCashRoutes],
};
