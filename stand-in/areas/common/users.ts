/*
 * Answers one request with the profile of the logged-in customer, put together from the person's
 * own data, the level of the login and extra fields from the areas.
 */
import { Router } from 'express';

import { fromAreas } from '#stand-in/bank/area';
import { customer } from '#stand-in/bank/session';
import { firstNameOf, nameOf } from '#stand-in/data/people';
import { rolesOf } from '#stand-in/data/roles';

/** Who is logged in, and what they may do. */
export const userRoutes = Router().get('/private/v1/users', (request, response) => {
  const owner = customer(request);
  const { id, username, termsOpen } = owner;
  // The areas' fields are spread last, so one with the same name replaces the field above it.
  response.json({
    userName: username,
    firstName: firstNameOf(owner),
    fullName: nameOf(owner),
    nationalIdNumber: id,
    idType: id.slice(0, 1),
    roles: rolesOf(owner).join(', '),
    termsAndConditions: termsOpen,
    fullLogin: request.login?.level === 'full',
    status: 'ACTIVE',
    ...Object.fromEntries(fromAreas((area) => Object.entries(area.user?.(owner) ?? {}))),
  });
});
