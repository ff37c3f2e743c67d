/*
 * Tells the app who the session's customer is, with roles, open terms and whether the login is a
 * full one.
 */
import { Router } from 'express';

import { customer } from '../bank/session.ts';
import { CUSTOMER_ROLES } from '../data/roles.ts';

/** Who is logged in, and what they may do. */
export const userRoutes = Router().get('/private/v1/users', (request, response) => {
  const { id, username, firstName, fullName, termsOpen } = customer(request);
  // `idType` is the first digit of the id, so '2' means a residence permit.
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
