/*
 * Joins the five routers and the roles into one area. Each router already has its two-phase routes
 * when it is imported.
 */
import type { Area } from '#stand-in/bank/area';

import { addressRoutes } from './addresses.ts';
import { identityRoutes } from './identity';
import { kycRoutes } from './kyc';
import { mailRoutes } from './mail';
import { roles } from './samples.ts';
import { taxRoutes } from './tax';

export const personalInfoArea: Area = {
  routes: [addressRoutes, identityRoutes, kycRoutes, mailRoutes, taxRoutes],
  roles,
};
