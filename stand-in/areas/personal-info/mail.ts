/*
 * Changes a customer's email address and keeps track of whether it is verified. The steps build on
 * each other: sending notes the address and the time, and completing succeeds for just that noted
 * address. The KYC update uses changeEmail as well, so the rule about losing the verification sits
 * there and not in a route.
 */
import { Router } from 'express';

import { refuse } from '#stand-in/bank/errors';
import { customer } from '#stand-in/bank/session';
import { rememberedFor } from '#stand-in/bank/state';
import { people, type Person } from '#stand-in/data/people';

/**
 * Nobody without an address counts as verified, and amal_01 starts unverified despite having one.
 * The casts let the two null fields take text later.
 */
export const verificationOf = rememberedFor((owner: Person) => ({
  verified: !!owner.email && owner.sample !== 'amal_01',
  sentTo: null as string | null,
  lastVerificationRequest: null as string | null,
}));

/** A new address has to be verified, whichever way it came. */
export function changeEmail(owner: Person, email: string | null): void {
  // Must compare before the next line overwrites the old address. Saving the same address again
  // keeps its verification.
  if (email !== owner.email) verificationOf(owner).verified = false;
  owner.email = email;
}

const resource = '/private/v1/users';

export const mailRoutes = Router()
  .put('/private/users/updateMail', (request, response) => {
    const owner = customer(request);
    const { email } = request.body;
    // Asks for an @ with text before it, a dot with text on both sides after it and no white
    // space. A missing address fails too, because test turns it into the text "undefined", which
    // has no @.
    if (!/^\S+@\S+\.\S+$/.test(email)) refuse('EMAIL', ['Enter a valid email address.', 'أدخل بريداً إلكترونياً صحيحاً.']);
    // Leaves out the customer, who may send the present address again without being refused.
    if (people().some((other) => other !== owner && other.email === email)) {
      refuse('EMAIL_IN_USE', ['Another customer uses this email address.', 'هذا البريد الإلكتروني مستخدم لعميل آخر.']);
    }
    changeEmail(owner, email);
    response.json({});
  })
  .put(`${resource}/sendVerificationMail`, (request, response) => {
    if (!request.body.email) refuse('EMAIL', ['Add an email address first.', 'أضف بريدك الإلكتروني أولاً.']);
    // Notes the request. A later one replaces the address, so completing with the earlier address
    // no longer works.
    Object.assign(verificationOf(customer(request)), {
      sentTo: request.body.email,
      lastVerificationRequest: new Date().toISOString(),
    });
    response.json({});
  })
  .put(`${resource}/completeVerificationMail`, (request, response) => {
    const verification = verificationOf(customer(request));
    // Refuses if no mail was asked for, as sentTo is then null, or if it was asked for another
    // address.
    if (!verification.sentTo || verification.sentTo !== request.body.email) {
      refuse('NO_MAIL', [
        'This link is no longer valid. Ask for a new one.',
        'لم يعد هذا الرابط صالحاً. اطلب رابطاً جديداً.',
      ]);
    }
    verification.verified = true;
    response.json({});
  })
  .get(`${resource}/mailVerificationInfo`, (request, response) => {
    const owner = customer(request);
    // Picks out the two fields the app gets, so sentTo stays out of the answer.
    const { verified, lastVerificationRequest } = verificationOf(owner);
    response.json({ email: owner.email, verified, lastVerificationRequest });
  });
