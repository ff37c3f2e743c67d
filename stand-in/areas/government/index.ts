/*
 * Gathers the beneficiary, history, payment and refund routers into the single area object for
 * government services.
 */
import { type Area } from '#stand-in/bank/area';

import { beneficiaryRoutes } from './beneficiaries.ts';
import { historyRoutes } from './history.ts';
import { paymentRoutes } from './payments.ts';
import { refundRoutes } from './refunds.ts';

export const governmentArea: Area = {
  routes: [beneficiaryRoutes, historyRoutes, paymentRoutes, refundRoutes],
};
