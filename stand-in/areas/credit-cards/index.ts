/*
 * Bundles this folder's routers, cards and roles into one area. The two-phase routes are already
 * on their routers by then, because each module adds them while it loads.
 */
import type { Area } from '#stand-in/bank/area';

import { cardApplicationRoutes } from './applications.ts';
import { cardSettingRoutes } from './card-settings.ts';
import { cardRoutes } from './cards.ts';
import { installmentRoutes } from './installments.ts';
import { cardPaymentRoutes } from './payments.ts';
import { cards, roles } from './samples.ts';
import { cardStatementRoutes } from './statements.ts';

export const creditCardsArea: Area = {
  routes: [
    cardApplicationRoutes,
    cardRoutes,
    cardPaymentRoutes,
    cardSettingRoutes,
    cardStatementRoutes,
    installmentRoutes,
  ],
  cards,
  roles,
};
