import { Router } from 'express';

import { customer } from '#stand-in/bank/session';
import { rememberedFor } from '#stand-in/bank/state';
import type { Person } from '#stand-in/data/people';

/** How far a customer of the merged bank has come with bringing everything over. */
const stepsOf = rememberedFor((owner: Person) => {
  const isDone = owner.merged !== 'from-tundra';
  return {
    tundraCustomer: owner.merged === 'from-tundra',
    tundraOrlaCustomer: owner.merged === 'member',
    accountsDone: isDone,
    accountsStandingDone: null,
    beneficiariesDone: isDone,
    cardsDone: isDone,
    legalStatusValid: true,
    onboardingDone: isDone,
    shortCif: owner.cif,
    standingDone: isDone,
  };
});

const resource = '/private/v1/online_account_opening';

export const mergedBankRoutes = Router()
  .get(`${resource}/check_tundra_step`, (request, response) => void response.json(stepsOf(customer(request))))
  .post(`${resource}/save_tundra_step`, (request, response) => {
    const done = Object.entries(request.body as object).filter(([, value]) => value === true);
    Object.assign(stepsOf(customer(request)), Object.fromEntries(done));
    response.json({});
  })
  .get('/private/v1/tundra_accounts', (_request, response) => void response.json([]))
  .get('/private/v2/open_account/check_pep_status', (_request, response) => void response.json({ text: 'APPROVED' }))
  .get('/private/v1/hasORLAProducts', (_request, response) => void response.json(true));
