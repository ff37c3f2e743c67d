import { identityRoutes } from './identity';
import { kycRoutes } from './kyc';
import { mailRoutes } from './mail';
import { taxRoutes } from './tax';
import type { Area } from '#stand-in/bank/area';

import { addressRoutes } from './addresses.ts';
import { roles } from './samples.ts';

export const personalInfoArea: Area = {
  routes: [addressRoutes, identityRoutes, kycRoutes, mailRoutes, taxRoutes],
  roles,
};
