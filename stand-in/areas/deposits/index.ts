/*
 * Lists a customer's time deposits and Beneva accounts from fixed samples, looked up by the
 * customer's sample name; a customer without an entry gets an empty list.
 */
import { Router } from 'express';

import type { Area } from '#stand-in/bank/area';
import { customer } from '#stand-in/bank/session';

import { benevaAccounts, timeDeposits } from './samples.ts';

export const depositsArea: Area = {
  routes: [
    Router()
      .get(
        '/private/v1/timeDeposits',
        (request, response) => void response.json(timeDeposits[customer(request).sample] ?? []),
      )
      .get(
        '/private/v1/benevaAccounts',
        (request, response) => void response.json(benevaAccounts[customer(request).sample] ?? []),
      ),
  ],
};
