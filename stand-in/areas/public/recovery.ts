import { Router } from 'express';

import { refuse } from '#stand-in/bank/errors';
import { issueCsrf } from '#stand-in/bank/session';
import { identifyVisitor, provenVisitor, takeVisitorCode, visitor } from '#stand-in/bank/visitor';
import { masked, personByCard } from '#stand-in/data/people';

/** A forgotten username and a new password: id, card with PIN, code. */
export const recoveryRoutes = Router()
  .post('/public/v1/resetPassword/id', (request, response) => {
    const person = identifyVisitor(request);
    response.json({
      alreadyRegistered: !!person?.username,
      dormant: !!person?.dormant,
      csrf: issueCsrf(request.session),
    });
  })
  .post('/auth/v1/resetPassword/validate', (request, response) => {
    const person = visitor(request);
    const { atmCardNumber, creditCardNumber, password, type } = request.body as Record<string, string | null>;
    const card = type === 'ATM' ? atmCardNumber : creditCardNumber;
    if (personByCard(card) !== person || password !== person.pin) {
      refuse('mwexception', ['The card number or PIN is incorrect.', 'رقم البطاقة أو الرقم السري غير صحيح.']);
    }
    request.session.journey.hasCard = true;
    response.json({ hasSoftToken: person.softToken, smsOtpPhoneMasked: masked(person.mobile) });
  })
  .use(['/auth/v1/resetPassword', '/auth/v1/forgotId'], (request, _response, next) => {
    if (!request.session.journey.hasCard) refuse('CARD', 'The card comes first.');
    next();
  })
  .put('/auth/v1/resetPassword/mfa', (request, response) => {
    takeVisitorCode(request, 'RESETPWD');
    response.json({});
  })
  .put('/auth/v1/forgotId/mfa', (request, response) => {
    takeVisitorCode(request, 'FRGTUSRID');
    response.json({ userId: visitor(request).username });
  })
  .post('/auth/v1/resetPassword/commit', (request, response) => {
    Object.assign(provenVisitor(request, 'RESETPWD'), { password: request.body.password, failures: 0 });
    response.json({});
  });
