/*
 * Lets a customer collect gold bars at a branch. create quotes the fee and the delivery dates,
 * check compares the weight with the gold balance, debit takes the fee from the linked account,
 * and commit books the grams out of the gold account. Balance test and reference numbers are
 * shared with the gold trades.
 */
import { type Request, Router } from 'express';

import { dayFromToday } from '#stand-in/bank/dates';
import { refuse } from '#stand-in/bank/errors';
import { inLanguageOf } from '#stand-in/bank/language';
import { activeAccount, money, valueOf } from '#stand-in/bank/money';
import { twoPhase } from '#stand-in/bank/two-phase';
import { words } from '#stand-in/bank/words';
import { type BankAccount, GOLD } from '#stand-in/data/accounts';
import { book } from '#stand-in/data/bookings';

import { accountOf } from '../accounts/accounts.ts';
import { collected, goldBranches } from './samples.ts';
import { nextGoldReference, refuseTooLittleGold } from './trades.ts';

const GRAMS_OF_A_BAR = 1000;

const branchesJson = (request: Request) =>
  goldBranches.map(({ address, branchId, city, name }) => ({
    branchId,
    branchName: inLanguageOf(request, name),
    address: inLanguageOf(request, address),
    city: inLanguageOf(request, city),
  }));

/**
 * The id must arrive as a number, and the stored one is converted to match: 12 finds "0012", and 1
 * never finds "10". The string "10" finds nothing.
 */
const branchOf = (id: unknown) =>
  goldBranches.find(({ branchId }) => Number(branchId) === id) ??
  refuse('BRANCH', [
    "You can't collect gold at this branch. Choose another one.",
    'تسليم الذهب غير متاح في هذا الفرع. اختر فرعاً آخر.',
  ]);

/**
 * Charges by the bar: 2,000 grams are 2 bars, so 600 plus 90 VAT makes 690. A weight of 1,500
 * gives 1.5 bars and is refused, as are zero, negative weights and anything that isn't a number.
 */
function feeFor(gold: BankAccount, grams: number) {
  if (gold.currency !== GOLD) refuse('UNKNOWN_ACCOUNT', ['Choose your gold account.', 'اختر حساب الذهب.']);
  const bars = grams / GRAMS_OF_A_BAR;
  if (!Number.isInteger(bars) || bars < 1)
    refuse('WEIGHT', ['Enter a multiple of 1,000 grams.', 'أدخل وزناً من مضاعفات 1,000 غرام.']);
  return { fee: money(bars * 345), feeWithoutVAT: money(bars * 300), taxRate: '15', vat: money(bars * 45) };
}

const gold = '/private/v1/gold';

export const collectionRoutes = Router()
  .get(`${gold}/branches`, (request, response) => void response.json(branchesJson(request)))
  .get(`${gold}/:id/fee/:weight`, (request, response) => {
    response.json(feeFor(accountOf(request), Number(request.params['weight'])));
  });

twoPhase(collectionRoutes, gold, {
  create(owner, { accountId, branchId, weight }, request) {
    // Called for its refusal alone, so that an unknown branch stops the request before a fee is
    // quoted.
    branchOf(branchId);
    return {
      deliveryDate: dayFromToday(3),
      deliveryExpiryDate: dayFromToday(17),
      fee: feeFor(activeAccount(owner, accountId), valueOf(weight)),
      goldBranches: branchesJson(request),
    };
  },
  check: (owner, { accountId, weight }) => refuseTooLittleGold(activeAccount(owner, accountId), valueOf(weight)),
  // The gold account is counted in grams, so the fee comes from its linked account. The amount
  // already includes VAT.
  debit: (owner, { accountId, fee }) => ({
    account: activeAccount(owner, accountId).linkedAccountId,
    value: valueOf(Object(fee).fee),
    text: ['Gold collection fee', 'رسوم استلام الذهب'],
    type: 'TRANSFER',
  }),
  commit(owner, { accountId, weight }) {
    // Negative because the gold leaves the account.
    book(activeAccount(owner, accountId), { ...collected, value: -valueOf(weight) });
    return { referenceNumber: nextGoldReference() };
  },
  // Shows the fee without VAT, since VAT has its own line.
  receipt: ({ branchId, deliveryDate, deliveryExpiryDate, fee, referenceNumber, weight }) => ({
    title: ['Gold collection', 'استلام ذهب'],
    lines: [
      [['Weight', 'الوزن'], weight],
      [words.branch, branchOf(branchId).name],
      [words.from, deliveryDate],
      [words.to, deliveryExpiryDate],
      [words.fee, Object(fee).feeWithoutVAT],
      [words.vat, Object(fee).vat],
      [words.reference, referenceNumber],
    ],
  }),
});
