/*
 * Serves a customer's list of beneficiaries for government services and lets the customer add to
 * it. Both GET paths answer with the remembered array that the two-phase addition checks for
 * duplicates and then extends, so a committed entry shows up in the next listing.
 */
import { Router } from 'express';

import { refuse } from '#stand-in/bank/errors';
import { type Wording } from '#stand-in/bank/language';
import { customer } from '#stand-in/bank/session';
import { rememberedFor } from '#stand-in/bank/state';
import { twoPhase } from '#stand-in/bank/two-phase';
import type { Person } from '#stand-in/data/people';

/**
 * `commit` pushes into the array it gets from here, so the addition lasts because the same array
 * comes back for the same person.
 */
const beneficiariesOf = rememberedFor((owner: Person): { nickname: Wording | string; subscription: string }[] =>
  owner.sample === 'amal_01'
    ? [
        { nickname: ['Amal', 'أمل'], subscription: '1000000016' },
        { nickname: ['Driver', 'السائق'], subscription: '2000000014' },
        { nickname: ['Cook', 'الطباخة'], subscription: '2000000055' },
      ]
    : [],
);

export const beneficiaryRoutes = Router().get(
  ['/private/v1/moi/beneficiaries', '/private/v1/moi/refund/beneficiariesMOI'],
  (request, response) => void response.json(beneficiariesOf(customer(request))),
);

twoPhase(beneficiaryRoutes, '/private/v1/moi/add', {
  check(owner, { subscription }) {
    // The anchors demand exactly ten digits: 9 or 11 digits, a space or a missing value (tested as
    // "undefined") are refused.
    if (!/^\d{10}$/.test(String(subscription))) refuse('ID', ['An ID has 10 digits.', 'يتكون رقم الهوية من 10 أرقام.']);
    if (beneficiariesOf(owner).some((known) => known.subscription === subscription)) {
      refuse('KNOWN_BENEFICIARY', ['This beneficiary is already registered.', 'هذا المستفيد مسجّل من قبل.']);
    }
  },
  ready: (owner) => owner.skipMfa,
  commit: (owner, { nickname, subscription }) =>
    void beneficiariesOf(owner).push({ nickname: String(nickname), subscription: String(subscription) }),
});
