/*
 * Lets a registered customer request cash without a card, look at the waiting request and cancel
 * it. A customer has one slot, which the commit of the two-phase order fills and cancelling
 * empties. Expiry is judged on reading: there is no timer, and the routes and the check all ask
 * waitingFor.
 */
import { Router } from 'express';

import { accountJson } from '#stand-in/areas/accounts/accounts';
import { refuse } from '#stand-in/bank/errors';
import { activeAccount, money, payingAccount } from '#stand-in/bank/money';
import { valueOf } from '#stand-in/bank/money';
import { customer } from '#stand-in/bank/session';
import { rememberedFor } from '#stand-in/bank/state';
import { twoPhase } from '#stand-in/bank/two-phase';
import type { BankAccount } from '#stand-in/data/accounts';
import type { Person } from '#stand-in/data/people';

import { needsNoCode } from './debit-cards.ts';
import { checkedPin, newReference } from './families.ts';

/**
 * 90 and a half minutes, or 5,430,000 milliseconds.
 */
const VALID_MS = 90.5 * 60 * 1000;

interface CashRequest {
  account: BankAccount;
  value: number;
  referenceNumber: string;
  expires: number;
}

/**
 * The remembered object stays the same for a customer; only its `request` field is replaced or
 * cleared.
 */
const deskOf = rememberedFor((_owner: Person): { request?: CashRequest } => ({}));
const isRegistered = (owner: Person) => owner.sample === 'amal_01';

function waitingFor(owner: Person): CashRequest | undefined {
  const { request } = deskOf(owner);
  // An expired request stays in the slot but counts as absent, so the next order may overwrite it.
  return request && request.expires > Date.now() ? request : undefined;
}

const resource = '/private/v1/emergencyCash';

/** Cash without a card. The money leaves the account at the ATM, which the stand-in does not play. */
export const emergencyCashRoutes = Router()
  .get(`${resource}/registered`, (request, response) => void response.json(isRegistered(customer(request))))
  .get(`${resource}/pending`, (request, response) => {
    const waiting = waitingFor(customer(request));
    if (!waiting) return void response.json({ status: 'NONE' });
    const { account, value, referenceNumber, expires } = waiting;
    response.json({
      status: 'PENDING',
      emergencyCashPendingRequest: {
        account: accountJson(request, account),
        requestedAmount: money(value),
        referenceNumber,
        millisecondsToExpiration: expires - Date.now(),
      },
    });
  })
  .post(`${resource}/cancel`, (request, response) => {
    // A request that ran out is refused here in the same way as one that was never made.
    if (!waitingFor(customer(request)))
      refuse('NO_REQUEST', ['This request has already ended.', 'انتهى هذا الطلب بالفعل.']);
    deskOf(customer(request)).request = undefined;
    response.json({});
  });

twoPhase(emergencyCashRoutes, resource, {
  canRead: false,
  ready: needsNoCode,
  check(owner, { amount, ownAccount, pin }) {
    const value = valueOf(amount);
    if (!isRegistered(owner))
      refuse('NOT_REGISTERED', ["You haven't signed up for emergency cash.", 'لم تشترك في خدمة النقد الطارئ.']);
    if (waitingFor(owner)) refuse('PENDING', ['You already have a request waiting.', 'لديك طلب قائم بالفعل.']);
    // 1,000 passes, while 250 and 1,100 are refused. NaN is refused as well, since its remainder
    // is not equal to 0.
    if (value % 100 !== 0 || value > 1000)
      refuse('AMOUNT', ['Enter a multiple of 100, up to 1,000 SAR.', 'أدخل مبلغاً من مضاعفات 100، حتى 1,000 ر.س.']);
    checkedPin(pin);
    // Called for its checks on the account and the value; the result isn't used, as no money is
    // booked here.
    payingAccount(owner, { account: ownAccount, value });
  },
  commit(owner, { amount, ownAccount }) {
    const referenceNumber = newReference();
    // Fills the customer's slot. The expiry counts from this commit, not from the earlier check.
    deskOf(owner).request = {
      account: activeAccount(owner, ownAccount),
      value: valueOf(amount),
      referenceNumber,
      expires: Date.now() + VALID_MS,
    };
    return { referenceId: referenceNumber };
  },
});
