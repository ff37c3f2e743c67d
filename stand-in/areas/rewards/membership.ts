import { Router } from 'express';

import { notFound } from '#stand-in/bank/errors';
import { customer } from '#stand-in/bank/session';
import { rememberedFor } from '#stand-in/bank/state';
import type { Person } from '#stand-in/data/people';

/** Only `amal_01` has joined the programme. */
export const pointsOf = rememberedFor(({ sample }: Person) => ({ total: sample === 'amal_01' ? 12_450 : 0 }));

/** The points that a card has earned. */
export const membershipRoutes = Router().get(
  '/private/v1/cards/rewards/membership_details/:membershipNumber/:nationalId',
  (request, response) => {
    const owner = customer(request);
    if (request.params.nationalId !== owner.id) notFound();
    const pointsExpiryDate = `${new Date().getFullYear() + 1}-12-31`;
    const points = { totalPoints: pointsOf(owner).total, expiringPoints: 300, pointsExpiryDate };
    response.json({
      membershipNumber: request.params.membershipNumber,
      ...(owner.sample === 'amal_01' ? points : { nativeError2008: true }),
    });
  },
);
