import { Router } from 'express';

import { notFound } from '#stand-in/bank/errors';
import { customer } from '#stand-in/bank/session';

/** The points that a card has earned. */
export const membershipRoutes = Router().get(
  '/private/v1/cards/rewards/membership_details/:membershipNumber/:nationalId',
  (request, response) => {
    const owner = customer(request);
    if (request.params.nationalId !== owner.id) notFound();
    const pointsExpiryDate = `${new Date().getFullYear() + 1}-12-31`;
    const points = { totalPoints: 12_450, expiringPoints: 1_200, pointsExpiryDate };
    response.json({
      membershipNumber: request.params.membershipNumber,
      ...(owner.sample === 'amal_01' ? points : { nativeError2008: true }),
    });
  },
);
