/*
 * Gathers the routers of the transfers area into one Area object and adds the customer's segments
 * to the user data. The imported modules attach their routes to these routers as they load, so a
 * router added later needs just its entry in the list here.
 */
import type { Area } from '#stand-in/bank/area';

import { bankRoutes } from './banks.ts';
import { beneficiaryRoutes } from './beneficiaries.ts';
import { cancellationRoutes } from './cancellations.ts';
import { donationRoutes } from './donations.ts';
import { feeRoutes, segmentsOf } from './fees.ts';
import { limitRoutes } from './limits.ts';
import { newStandingOrderRoutes } from './new-standing-orders.ts';
import { purposeRoutes } from './purposes.ts';
import { rateRoutes } from './rates.ts';
import { standingOrderRoutes } from './standing-orders.ts';
import { transferRoutes } from './transfers.ts';

export const transfersArea: Area = {
  routes: [
    bankRoutes,
    beneficiaryRoutes,
    cancellationRoutes,
    donationRoutes,
    feeRoutes,
    limitRoutes,
    newStandingOrderRoutes,
    purposeRoutes,
    rateRoutes,
    standingOrderRoutes,
    transferRoutes,
  ],
  user: (customer) => ({ segments: segmentsOf(customer) }),
};
