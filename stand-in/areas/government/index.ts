import { beneficiaryRoutes } from './beneficiaries.ts';
import { paymentRoutes } from './payments.ts';
import { refundRoutes } from './refunds.ts';
import { type Area } from '#stand-in/bank/area';

import { historyRoutes } from './history.ts';

export const governmentArea: Area = {
  routes: [beneficiaryRoutes, historyRoutes, paymentRoutes, refundRoutes],
};
