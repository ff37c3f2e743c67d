/*
 * Keeps the QR codes of a customer's accounts: lists them, draws their images, adds and deletes
 * them, and chooses the primary one. The routes share one remembered array per customer, which
 * they change in place. An account has at most one code, and as long as there are codes, one of
 * them is primary; deleting, choosing and adding each keep to this.
 */
import { type Request, Router } from 'express';

import { ibanOf } from '#stand-in/areas/accounts/accounts';
import { notFound, refuse } from '#stand-in/bank/errors';
import { customer } from '#stand-in/bank/session';
import { rememberedFor } from '#stand-in/bank/state';
import { twoPhase } from '#stand-in/bank/two-phase';
import { accountsOf } from '#stand-in/data/accounts';
import type { Person } from '#stand-in/data/people';

import { qrImage } from './qr-image.ts';

/** A code holds the IBAN, which is what the scanner of the transfers reads. */
const codeFor = (accountNumber: string, primary: boolean) => ({ accountNumber, primary, qrId: ibanOf(accountNumber) });

/** Oldest first. */
const codesOf = rememberedFor((owner: Person) =>
  accountsOf(owner)
    .slice(0, owner.sample === 'amal_01' ? 2 : 0)
    .map(({ number }, index) => codeFor(number, index === 0)),
);

/**
 * Searches the customer's own codes only, so the number of somebody else's account is not found.
 */
const codeOf = (request: Request) =>
  codesOf(customer(request)).find(({ accountNumber }) => accountNumber === request.params['accountNumber']) ??
  notFound();

const numbersOf = (record: Record<string, unknown>) => (record['accountNumbers'] ?? []) as string[];
const resource = '/private/v1/users/pelix';

export const qrCodeRoutes = Router()
  .get(`${resource}/manage`, (request, response) => void response.json(codesOf(customer(request))))
  .get(`${resource}/manage/image/:qrId`, (request, response) => {
    const code = codesOf(customer(request)).find(({ qrId }) => qrId === request.params['qrId']) ?? notFound();
    response.type('image/png').send(qrImage(code.qrId));
  })
  .delete(`${resource}/manage/:accountNumber`, (request, response) => {
    const code = codeOf(request);
    const codes = codesOf(customer(request));
    codes.splice(codes.indexOf(code), 1);
    // When the primary code goes, the oldest one left takes over. With no codes left there is
    // nothing to mark.
    if (code.primary && codes[0]) codes[0].primary = true;
    response.json(code);
  })
  .patch(`${resource}/manage/primary/:accountNumber`, (request, response) => {
    const chosen = codeOf(request);
    // Sets the flag on all codes, not just the chosen one, so that the former primary loses it.
    for (const code of codesOf(customer(request))) code.primary = code === chosen;
    response.json(chosen);
  });

twoPhase(qrCodeRoutes, resource, {
  check(owner, record) {
    const isOwn = (asked: string) => accountsOf(owner).some(({ number }) => number === asked);
    // The length is tested separately because every is true for an empty list.
    if (!numbersOf(record).length || !numbersOf(record).every(isOwn))
      refuse('UNKNOWN_ACCOUNT', ['Choose one of your accounts.', 'اختر أحد حساباتك.']);
    if (codesOf(owner).some(({ accountNumber }) => numbersOf(record).includes(accountNumber))) {
      refuse('HAS_CODE', ['This account already has a code.', 'لهذا الحساب رمز من قبل.']);
    }
  },
  ready: (owner) => owner.skipMfa,
  commit(owner, record) {
    const codes = codesOf(owner);
    // The length is read anew for each number: with no codes yet and two accounts asked for, the
    // first becomes primary and the second doesn't.
    for (const number of numbersOf(record)) codes.push(codeFor(number, codes.length === 0));
  },
});
