import { randomUUID } from 'node:crypto';

import { Router } from 'express';

import { sendCode } from '#stand-in/bank/codes';
import { refuse } from '#stand-in/bank/errors';
import { issueCsrf } from '#stand-in/bank/session';
import {
  giveUsername,
  identifyVisitor,
  provenVisitor,
  takeVisitorCode,
  visitor,
  visitorCode,
} from '#stand-in/bank/visitor';
import { masked, personByName } from '#stand-in/data/people';

const refuseRegistered = () =>
  refuse('mwexception', ['You already have a username. Please log in.', 'لديك اسم مستخدم بالفعل. سجّل الدخول به.']);

/** Customers without a username choose one. */
export const registrationRoutes = Router()
  .get('/public/v1/register/reference', (request, response) => {
    const enrollmentReference = `REF-${randomUUID().slice(0, 8).toUpperCase()}`;
    request.session.journey = { enrollmentReference };
    response.json({ enrollmentReference });
  })
  .post('/public/v1/register/id', (request, response) => {
    const person = identifyVisitor(request);
    // Only people who have a product and no username yet can sign up.
    const products = person?.username ? undefined : person;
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
  .post('/auth/v3/register/validate', (request, response) => {
    const { mobile, softToken, username } = visitor(request);
    if (username) refuseRegistered();
    sendCode(visitorCode(request));
    response.json({ hasSoftToken: softToken, smsOtpPhoneMasked: masked(mobile) });
  })
  .put('/auth/v2/register/mfa', (request, response) => {
    takeVisitorCode(request, 'REGIST');
    response.json({});
  })
  .post('/auth/v2/register/commit', (request, response) => {
    const person = provenVisitor(request, 'REGIST');
    const { userId, password } = request.body as { userId: string; password: string };
    if (person.username) refuseRegistered();
    giveUsername(person, userId, password);
    response.json({ registeredUserId: userId, registeredOtpPhone: masked(person.mobile), validUserId: true });
  })
  .get(['/auth/v1/users/:username/is_free', '/auth/v2/users/:username/is_free'], (request, response) => {
    response.json(!personByName(request.params['username']));
  })
  .post('/auth/v3/users/is_free', (request, response) => {
    response.json(!personByName(request.body?.username));
  });
