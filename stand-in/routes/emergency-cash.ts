import { Router } from 'express';

import { customer } from '../bank/session.ts';

/** Cash without a card. One customer has signed up for it. */
export const emergencyCashRoutes = Router().get('/private/v1/emergencyCash/registered', (request, response) => {
  response.json(customer(request).username === 'amal_01');
});
