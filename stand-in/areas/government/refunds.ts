/*
 * Takes claims for the refund of government fees in a two-phase transaction. The check validates
 * the service, the claimed ID and the account; the commit either rejects the claim or puts it at
 * the head of the customer's claims, which the refund history lists. References come from the
 * counter that the payments use too, so claims and payments don't share a number.
 */
import { Router } from 'express';

import { refuse } from '#stand-in/bank/errors';
import { inLanguageOf } from '#stand-in/bank/language';
import { activeAccount } from '#stand-in/bank/money';
import { twoPhase } from '#stand-in/bank/two-phase';
import { words } from '#stand-in/bank/words';

import { serviceOf } from './catalogue.ts';
import { claimsOf, nextFeeReference } from './ledger.ts';
import { refuseUnknownId } from './payments.ts';

/** The person or, without one, the vehicle whose fee is claimed. */
const claimedId = ({ beneficiaryId, params }: Record<string, unknown>) =>
  String(beneficiaryId || Object(params)[0]?.value || '');

export const refundRoutes = Router();

twoPhase(refundRoutes, '/private/v1/moi/refund', {
  check(owner, record) {
    // Called for its refusal of unknown pairs; the result isn't needed yet.
    serviceOf(record['biller'], record['service']);
    // An empty result means that neither a person nor a first parameter was given, and is refused
    // like an ID ending in 99.
    if (!claimedId(record) || claimedId(record).endsWith('99')) refuseUnknownId();
    if (activeAccount(owner, record['account']).currency !== 'SAR') {
      refuse('CURRENCY', ['Choose an account in SAR.', 'اختر حساباً بالريال.']);
    }
  },
  ready: (owner) => owner.skipMfa,
  commit(owner, record, _body, request) {
    // A rejection is a regular result here, not a refusal as in the payments. It returns before a
    // reference is drawn or a claim recorded, so the history doesn't show it.
    if (claimedId(record).endsWith('15')) {
      const refundStatusDescription = inLanguageOf(request, ['Rejected', 'مرفوض']);
      return { result: { refundStatusCode: 'REJECTED', refundStatusDescription } };
    }
    const reference = nextFeeReference();
    const time = new Date().toISOString();
    // The value 0 doesn't reach the customer: without `isRefunded` the history sends null as the
    // amount.
    claimsOf(owner).unshift({
      billerId: String(record['biller']),
      serviceCode: String(record['service']),
      reference,
      value: 0,
      time,
    });
    // `refundId` is formed as in the history, so the customer can search for the id given here.
    return {
      result: {
        date: time,
        daysToRefund: 5,
        refundId: `R${reference}`,
        refundStatusCode: 'ACCEPTED',
        refundStatusDescription: inLanguageOf(request, ['Accepted', 'مقبول']),
      },
    };
  },
  receipt: (record) => ({
    title: ['Government refund', 'استرداد رسوم حكومية'],
    lines: [
      [['Service', 'الخدمة'], serviceOf(record['biller'], record['service']).service],
      [words.beneficiary, claimedId(record)],
      [words.account, Object(record['account']).number],
      [words.reference, Object(record['result']).refundId],
    ],
  }),
});
