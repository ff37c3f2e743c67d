import type { Area } from '#stand-in/bank/area';

import { beneficiaryRoutes } from './beneficiaries.ts';
import { cancellationRoutes } from './cancellations.ts';
import { standingOrderRoutes } from './standing-orders.ts';

export const transfersArea: Area = {
  routes: [beneficiaryRoutes, cancellationRoutes, standingOrderRoutes],
};
