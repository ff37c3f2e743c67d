/*
 * Joins the five routers of the vehicle services into one area; a further service needs its router
 * in this list too.
 */
import type { Area } from '#stand-in/bank/area';

import { abroadRoutes } from './abroad.ts';
import { driverRoutes } from './drivers.ts';
import { gccRoutes } from './gcc.ts';
import { ownershipRoutes } from './ownership.ts';
import { registrationRoutes } from './registration.ts';

export const vehiclesArea: Area = {
  routes: [abroadRoutes, driverRoutes, gccRoutes, ownershipRoutes, registrationRoutes],
};
