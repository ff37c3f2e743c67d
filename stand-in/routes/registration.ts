/*
 * Identifies somebody who is not logged in, for signing up or for a new password. Fetching a
 * reference starts a journey in the session; the two routes that take an id demand the same
 * reference, note the id and its person in the journey, and answer what the app needs for its next
 * step.
 */
import { randomUUID } from 'node:crypto';

import { type Request, Router } from 'express';

import { refuse } from '../bank/errors.ts';
import { issueCsrf } from '../bank/session.ts';
import { type Person, personById } from '../data/people.ts';

/** Takes the id that somebody gives before the login; the session keeps whose it is. */
export function identifyVisitor(request: Request): Person | undefined {
  const { id, enrollmentReference } = request.body as { id: string; enrollmentReference: string };
  const { journey } = request.session;
  // The test for an empty reference matters: in a session without a journey reference, a request
  // that leaves it out would otherwise compare undefined with undefined and pass.
  if (!enrollmentReference || journey['enrollmentReference'] !== enrollmentReference) {
    refuse('REFERENCE', ['This attempt has ended. Please start again.', 'انتهت هذه المحاولة. يرجى البدء من جديد.']);
  }
  // Kept even when nobody has this id; `person` is then undefined and the caller decides what that
  // means.
  journey['id'] = id;
  journey['person'] = personById(id);
  return personById(id);
}

export const registrationRoutes = Router()
  .get('/public/v1/register/reference', (request, response) => {
    const enrollmentReference = `REF-${randomUUID().slice(0, 8).toUpperCase()}`;
    // Replaces the whole journey, so the id and person of an earlier attempt are gone and its
    // reference no longer counts.
    request.session.journey = { enrollmentReference };
    response.json({ enrollmentReference });
  })
  .post('/public/v1/register/id', (request, response) => {
    const person = identifyVisitor(request);
    // Only people who have a product and no user name yet can sign up.
    const products = person?.username ? undefined : person;
    // Somebody with only a debit card and no username gets `hasAtm`, `hasDCard` and
    // `hasCardOrAutolease` as true. With a username, the card answers are all false. An unknown id
    // is not refused but gets false throughout.
    response.json({
      alreadyRegistered: !!person?.username,
      dormant: !!person?.dormant,
      openCif: false,
      hasAtm: !!products?.debitCard,
      hasAutolease: false,
      hasCCard: !!products?.creditCard,
      hasCardOrAutolease: !!(products?.debitCard || products?.creditCard),
      hasDCard: !!products?.debitCard,
      hasIvr: false,
      hasPhoneNumber: false,
      csrf: issueCsrf(request.session),
    });
  })
  .post('/public/v1/resetPassword/id', (request, response) => {
    const person = identifyVisitor(request);
    response.json({
      alreadyRegistered: !!person?.username,
      dormant: !!person?.dormant,
      csrf: issueCsrf(request.session),
    });
  });
