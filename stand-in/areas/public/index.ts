/*
 * Joins the routes for login, onboarding, recovery and registration with their sample customers
 * and accounts into one area.
 */
import type { Area } from '#stand-in/bank/area';

import { loginRoutes } from './login.ts';
import { onboardingRoutes } from './onboarding.ts';
import { recoveryRoutes } from './recovery.ts';
import { registrationRoutes } from './registration.ts';
import { accounts, customers } from './samples.ts';

export const publicArea: Area = {
  routes: [loginRoutes, onboardingRoutes, recoveryRoutes, registrationRoutes],
  customers,
  accounts,
};
