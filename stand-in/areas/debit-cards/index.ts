/*
 * Gathers the routers for debit cards, card orders, card services, bookings, emergency cash,
 * top-ups and travel mode into one area, together with its sample cards and roles.
 */
import type { Area } from '#stand-in/bank/area';

import { cardTransactionRoutes } from './card-transactions.ts';
import { debitCardRoutes } from './debit-cards.ts';
import { emergencyCashRoutes } from './emergency-cash.ts';
import { cardOrderRoutes } from './orders.ts';
import { cards, roles } from './samples.ts';
import { cardServiceRoutes } from './services.ts';
import { topUpRoutes } from './top-up.ts';
import { travelModeRoutes } from './travel-mode.ts';

export const debitCardsArea: Area = {
  routes: [
    cardOrderRoutes,
    cardServiceRoutes,
    cardTransactionRoutes,
    debitCardRoutes,
    emergencyCashRoutes,
    topUpRoutes,
    travelModeRoutes,
  ],
  cards,
  roles,
};
