import { Router } from 'express';

import { customer } from '#stand-in/bank/session';

/** Cash without a card. One customer has signed up for it. */
export const emergencyCashRoutes = Router().get('/private/v1/emergencyCash/registered', (request, response) => {
  response.json(customer(request).sample === 'amal_01');
});
