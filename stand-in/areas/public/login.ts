/*
 * Logs people in, renews and ends logins, and takes the code of the second step. The token route
 * finds the person, checks the secret and starts a login, which stays at the level open unless the
 * code is skipped. The level that was wanted is stored with it, and the MFA route raises the login
 * to it once the code is right. The ID also goes into the session, where onboarding picks it up.
 */
import { randomUUID } from 'node:crypto';

import { Router } from 'express';

import { phonesOf } from '#stand-in/areas/settings/biometrics';
import { type CodeType, sendCode, takeCode } from '#stand-in/bank/codes';
import { BankError, refuse } from '#stand-in/bank/errors';
import type { Wording } from '#stand-in/bank/language';
import { customer, issueCsrf, type Login, logins, startLogin } from '#stand-in/bank/session';
import { settings } from '#stand-in/bank/settings';
import { visitorCode } from '#stand-in/bank/visitor';
import { masked, type Person, personByCard, personByName } from '#stand-in/data/people';

/**
 * The third wrong try still gets the ordinary message. From the fourth on the person is locked
 * out, even with the right secret.
 */
const TRIES = 3;

/**
 * The lifetime is given in seconds, so the app is told 15 minutes.
 */
const tokenFields = (login: Login) => ({
  token_type: 'Bearer',
  access_token: login.access,
  refresh_token: login.refresh,
  expires_in: 900,
  scope: 'app',
});

/**
 * The order matters. An unknown person gets the same answer as a wrong secret, so the reply
 * doesn't tell which it was. The lock is tested before the match, because otherwise a right guess
 * would still open a locked login.
 */
function checkSecret(person: Person | undefined, matches: boolean, wrong: Wording, isTyped = true): Person {
  if (!person) return refuse('mwexception', wrong);
  if (person.failures >= TRIES) {
    return refuse('USER_LOCKED', [
      'Too many wrong tries. Choose a new password to continue.',
      'تجاوزت عدد المحاولات المسموح به. اختر كلمة مرور جديدة للمتابعة.',
    ]);
  }
  if (!matches) {
    // A fingerprint token isn't typed, so one that fails doesn't bring the person closer to the
    // lock.
    if (isTyped) person.failures += 1;
    return refuse('mwexception', wrong);
  }
  // A success starts the count anew: two wrong tries, a right one and two more wrong ones don't
  // lock.
  person.failures = 0;
  return person;
}

function identify(body: Record<string, string | null>): { person: Person; wanted: 'full' | 'fast' } {
  // Both kinds of card go the same way, with the PIN sent in the password field. A card leads to
  // the level fast, a username to full.
  const card = body['atmCardNumber'] ?? body['creditCardNumber'];
  if (card) {
    const person = personByCard(card);
    const wrong: Wording = ['The card number or PIN is incorrect.', 'رقم البطاقة أو الرقم السري غير صحيح.'];
    return { person: checkSecret(person, person?.pin === body['password'], wrong), wanted: 'fast' };
  }
  const person = personByName(body['username']);
  if (body['fingerToken']) {
    // The token may belong to any of the person's phones. Without a person this is false, and
    // phonesOf isn't called.
    const matches = !!person && phonesOf(person).some(({ token }) => token === body['fingerToken']);
    return {
      person: checkSecret(person, matches, ['Please log in with your password.', 'سجّل الدخول بكلمة المرور.'], false),
      wanted: 'full',
    };
  }
  const wrong: Wording = ['The username or password is incorrect.', 'اسم المستخدم أو كلمة المرور غير صحيحة.'];
  return { person: checkSecret(person, person?.password === body['password'], wrong), wanted: 'full' };
}

export const loginRoutes = Router()
  .post('/public/v1/oauth/token', (request, response) => {
    if (request.body?.grant_type === 'refresh_token') {
      // A token that was used or logged out is void and no longer found, which ends in a 401.
      const login = logins().find((known) => known.refresh === request.body.refresh_token && !known.void);
      if (!login) throw new BankError(401, 'REFRESH_VOID', 'The login has ended.');
      // Voided before the successor starts, so each refresh token works once.
      login.void = true;
      // Takes over the level as it was: refreshing a login that still waits for its code doesn't
      // get around the code.
      const renewed = startLogin(login.person, login.level, login.wanted);
      return void response.json(tokenFields(renewed));
    }
    const { person, wanted } = identify(request.body);
    const skipMFA = person.skipMfa || settings().skipNextLoginCode;
    // The setting holds for one login. It is used up even if the person skips the code anyway, but
    // not by a refused login, which has already left through identify.
    settings().skipNextLoginCode = false;
    // At the level open the login waits for its code, and the last argument remembers where it
    // goes afterwards.
    const login = startLogin(person, skipMFA ? wanted : 'open', wanted);
    request.session.lastId = person.id;
    response.json({
      ...tokenFields(login),
      csrf: issueCsrf(request.session),
      skipMFA,
      hasSmsOtp: true,
      hasSoftToken: person.softToken,
      smsOtpPhoneMasked: masked(person.mobile),
      termsAndConditionsURL: 'https://orla.example/terms',
    });
  })
  .get('/public/logout', (request, response) => {
    // Logging out without a login is no error.
    if (request.login) request.login.void = true;
    response.json({});
  })
  .post('/auth/v1/login/mfa', (request, response) => {
    const { login } = request;
    // The key has to match the one that takeCode uses below. Without a login the code is filed
    // under the visitor instead.
    sendCode(login ? `${login.person.id}:LOGIN` : visitorCode(request));
    response.json({});
  })
  .put(['/auth/v1/login/mfa', '/auth/v2/login/mfa'], (request, response) => {
    const owner = customer(request);
    // A wrong code throws here, so the lines that raise the level aren't reached.
    takeCode(`${owner.id}:LOGIN`, request.body?.codeOTP, request.body?.type as CodeType);
    request.login!.level = request.login!.wanted;
    request.login!.codeTakenAt = Date.now();
    response.setHeader('x-mfa-token', randomUUID());
    response.json({});
  })
  .post('/auth/v1/login/terms', (request, response) => {
    customer(request).termsOpen = false;
    response.json({});
  })
  .get('/auth/v1/is_dormant', (request, response) => void response.json(customer(request).dormant));
