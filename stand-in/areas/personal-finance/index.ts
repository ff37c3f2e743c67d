/*
 * Gathers the finance, pricing, application and document routers into the one area for personal
 * finance, which sets no roles.
 */
import type { Area } from '#stand-in/bank/area';

import { applicationRoutes } from './applications.ts';
import { financeDocumentRoutes } from './documents.ts';
import { financeRoutes } from './finances.ts';
import { pricingRoutes } from './pricing.ts';

export const personalFinanceArea: Area = {
  routes: [financeRoutes, pricingRoutes, applicationRoutes, financeDocumentRoutes],
};
