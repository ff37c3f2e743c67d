import { Router } from 'express';

import { customer } from '#stand-in/bank/session';
import { CUSTOMER_ROLES } from '#stand-in/data/roles';

/** Who is logged in, and what they may do. */
export const userRoutes = Router().get('/private/v1/users', (request, response) => {
  const { id, username, firstName, fullName, termsOpen } = customer(request);
  response.json({
    userName: username,
    firstName,
    fullName,
    nationalIdNumber: id,
    idType: id.slice(0, 1),
    roles: CUSTOMER_ROLES.join(', '),
    termsAndConditions: termsOpen,
    fullLogin: request.login?.level === 'full',
    status: 'ACTIVE',
  });
});
