/*
 * Leads a visitor from a confirmed identity to a usable customer. The session's journey carries
 * the progress: the sign request sets identity, the party step sets party, and a right code sets
 * proven. After that come the account, the user and the phone PIN, in that order, since each needs
 * what the one before has set. Newcomers open an account, while known customers update their data
 * and then take the same last two steps.
 */
import { type Request, Router } from 'express';

import { sendCode, takeCode } from '#stand-in/bank/codes';
import { BankError, refuse } from '#stand-in/bank/errors';
import { endAttempt, giveUsername, visitorCode } from '#stand-in/bank/visitor';
import { accountsOf, openAccount } from '#stand-in/data/accounts';
import { customerDataOf } from '#stand-in/data/customer-data';
import { identityOf, LISTED_ID } from '#stand-in/data/identities';
import { addPerson, type Person, personById } from '#stand-in/data/people';

/** Whom the identity service has confirmed in this session. */
function confirmed({ session }: Request): Person {
  const { identity } = session.journey as { identity?: Person };
  return (
    identity ??
    refuse('IDENTITY', [
      "Nafath hasn't confirmed your identity yet. Please try again.",
      'لم يؤكد نفاذ هويتك بعد. حاول مرة أخرى.',
    ])
  );
}

/** Whoever was confirmed and has given the right code, too. */
function member(request: Request): Person {
  // A code that was proven for something else doesn't count, so the value is compared and not just
  // tested for presence.
  if (request.session.journey.proven !== 'ONBOARDING') endAttempt();
  return confirmed(request);
}

function giveUser(person: Person, { username, password, email }: Record<string, string>): void {
  // The customer number comes from opening the account, or the person had it before. Without it no
  // user can be made.
  if (!person.cif) refuse('CUSTOMER', 'The account comes first.');
  giveUsername(person, username, password);
  // Clearing dormant is what wakes a customer whose account slept.
  Object.assign(person, { email, dormant: false });
}

function givePin(person: Person, pin: string): void {
  // Keeps the order of the steps, as the username is set by giveUser.
  if (!person.username) refuse('USER', 'The user comes first.');
  person.phonePin = pin;
}

const opening = 'online_account_opening';

/** People become customers, or wake an account that slept. The identity service confirms everybody at once. */
export const onboardingRoutes = Router()
  .get('/public/v2/samlSignRequest/:reference', (request, response) => {
    const { journey, lastId = '' } = request.session;
    // The reference in the path must be the one this session was given.
    if (journey.enrollmentReference !== request.params['reference']) endAttempt();
    // Takes the person whose ID the session noted last, for instance at a login. If nobody has
    // that ID, a new person is added with it.
    journey['identity'] = personById(lastId) ?? addPerson(lastId);
    response.json({ url: '/api/public/identity-service' });
  })
  .get('/public/identity-service', (_request, response) => {
    response.type('html').send(`<!doctype html><title>Identity service</title>
      <body style="font: 1.25rem/1.6 system-ui; text-align: center; padding: 4rem 1rem">
        <p>You are confirmed. Please go back to the app.</p>
        <p lang="ar" dir="rtl">تم تأكيد هويتك. يرجى العودة إلى التطبيق.</p>`);
  })
  .get(`/public/v2/${opening}/retrieve_session`, (request, response) => {
    response.json({ onlineAccountOpeningId: confirmed(request).id, checkOtp: true });
  })
  .post(`/public/v1/${opening}/retrieve_party_info`, (request, response) => {
    const person = confirmed(request);
    // The app has to send checkOtp as false. Leaving it out ends the attempt, and so does an ID
    // other than the confirmed one.
    if (request.body.checkOtp !== false || request.body.onlineAccountOpeningId !== person.id) endAttempt();
    const { tundraCustomer, cif, cifFound } = identityOf(person);
    // The next step, elm_info, looks for this mark and can't be called first.
    request.session.journey['party'] = true;
    response.json({ ...request.body, tundraCustomer, cif, cifFound });
  })
  .post(`/public/v2/${opening}/elm_info`, (request, response) => {
    const { enrollmentReference, party } = request.session.journey;
    // Needs the party step and the session's own reference, this time from the body.
    if (!party || request.body.enrollmentReference !== enrollmentReference) endAttempt();
    response.json({ ...identityOf(confirmed(request)), enrollmentReference });
  })
  .post(`/public/v1/${opening}/blacklist`, (request, response) => {
    if (request.body.onlineAccountOpeningId === LISTED_ID) refuse('LISTED', 'This person is on the list.');
    response.json({});
  })
  .post(`/public/v2/${opening}/requestOTP`, (request, response) => {
    // Wants 12 digits in all, beginning with 9665 and without a plus sign.
    if (!/^9665\d{8}$/.test(request.body.mobile)) refuse('MOBILE', 'This is no mobile number.');
    sendCode(visitorCode(request), { atOnce: true });
    response.json({});
  })
  .post(`/public/v2/${opening}/validateOTP`, (request, response) => {
    try {
      // Has to use the same key as requestOTP, which files the code under the visitor.
      takeCode(visitorCode(request), request.body.otp);
    } catch (error) {
      // A wrong code is an ordinary answer here, false with a normal status. Other errors go on to
      // the error handling.
      if (error instanceof BankError && error.code === 'otp_wrong') return void response.json(false);
      throw error;
    }
    // Reached after a right code, and member asks for exactly this value.
    request.session.journey.proven = 'ONBOARDING';
    response.json(true);
  })

  // Somebody new
  .post(`/auth/v2/${opening}`, (request, response) => {
    const person = member(request);
    if (request.body.onlineAccountOpeningId !== person.id) endAttempt();
    // Keeps a number that exists already. Otherwise it is a 2 followed by the last five digits of
    // the ID: one that ends in 45678 gives 245678.
    person.cif ??= `2${person.id.slice(-5)}`;
    // Sending the request again doesn't open a second account.
    if (accountsOf(person).length === 0) openAccount(person, { nickName: ['Current account', 'الحساب الجاري'] });
    person.mobile = request.body.mobileNumber;
    // The number comes after the spread, so it wins over a cif in the request.
    response.json({ ...request.body, cif: person.cif });
  })
  .post('/auth/v2/createUser', (request, response) => {
    giveUser(member(request), request.body);
    // The answer repeats the request, but with the password blanked out.
    response.json({ ...request.body, password: null });
  })
  .post('/auth/v1/createIvr', (request, response) => {
    // The PIN arrives in the field called password.
    givePin(member(request), request.body.password);
    response.json({ ...request.body, password: null });
  })

  // A customer of the merged bank, or one who was away
  .get('/auth/v1/customer/data', (request, response) => void response.json(customerDataOf(confirmed(request))))
  .post('/auth/v2/customer/update', (request, response) => {
    // Merges the fields that were sent into the stored record and answers with all of it. Reading
    // that record needs a confirmed identity, changing it the code as well.
    response.json(Object.assign(customerDataOf(member(request)), request.body));
  })
  .post('/auth/v3/createUser', (request, response) => {
    // The same step as for newcomers. It works without opening an account if the person already
    // has a customer number.
    giveUser(member(request), request.body);
    response.json({ ...request.body, password: null });
  })
  .post('/auth/v2/createIvr', (request, response) => {
    givePin(member(request), request.body.password);
    response.json({ ...request.body, password: null });
  });
