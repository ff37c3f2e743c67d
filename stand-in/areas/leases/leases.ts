import { Router } from 'express';

import { money } from '#stand-in/bank/money';
import { customer } from '#stand-in/bank/session';
import { rememberedFor } from '#stand-in/bank/state';
import type { Person } from '#stand-in/data/people';

import { type Lease, sampleLeases } from './samples.ts';

export const leasesOf = rememberedFor((owner: Person) => structuredClone(sampleLeases[owner.sample] ?? []));

export const leaseJson = ({
  id,
  number,
  car: [carBrand, carModel, carModelYear],
  paid,
  left,
  numberOfDrivers,
  arrears,
}: Lease) => ({
  id,
  number,
  carBrand,
  carModel,
  carModelYear,
  numberOfDrivers,
  alreadyPaidAmount: money(paid),
  remainingAmount: money(left),
  balance: money(left),
  installmentArrears: arrears,
});

export const leaseRoutes = Router().get(
  '/private/v1/autoLeasings',
  (request, response) => void response.json(leasesOf(customer(request)).map(leaseJson)),
);
