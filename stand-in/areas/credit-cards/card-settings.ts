/*
 * Changes the terms of a card the customer already has: its limit, payment method, insurance and
 * phone number. The payment method changes in a single request, while the other three go through a
 * two-phase transaction whose check and commit each find the card again from the record. The
 * routes that show the limit range and the check of a new limit share rangeOf, so a customer is
 * held to the same rules that produced the range on display. All but the limit live in the card's
 * contract.
 */
import { Router } from 'express';

import { refuse } from '#stand-in/bank/errors';
import { inLanguageOf } from '#stand-in/bank/language';
import { money, valueOf } from '#stand-in/bank/money';
import { customer } from '#stand-in/bank/session';
import { twoPhase } from '#stand-in/bank/two-phase';
import { type BankCard, cardsOf, owedOn } from '#stand-in/data/cards';
import type { Person } from '#stand-in/data/people';

import { cardDetailJson, cardOf } from './cards.ts';
import { contractOf, insuranceTypes, namedCard, refuseInArrears } from './contracts.ts';

const resource = '/private/v1/cards';
const LOWEST_LIMIT = 1_000;
const paymentMethods = [{ value: 'M', description: '5' }, { value: 'S' }];

/** A supplementary card may go up to its primary card's limit. Any other gets less, the more is spent each month. */
function rangeOf(owner: Person, card: BankCard, program: unknown) {
  const primary = cardsOf(owner).find(({ id }) => id === card.primaryId);
  // Adds up the value of every part of the program, counting a part without a readable number as
  // 0. A missing program gives 0 as well.
  const expenses = Object.values(Object(program)).reduce(
    (sum: number, part) => sum + (Number(Object(part).value) || 0),
    0,
  );
  // Debt is rounded up to the next hundred, so a card that owes 3,910 can't go below 4,000, and
  // one that owes 200 stops at 1,000. A supplementary card's own debt plays no part.
  const lowest = primary ? LOWEST_LIMIT : Math.max(LOWEST_LIMIT, Math.ceil(owedOn(card) / 100) * 100);
  // Expenses of 6,010 give 50,000 - 24,040 = 25,960, rounded down to 25,900. However high the
  // expenses are, the maximum doesn't fall below the card's present limit.
  const highest = primary?.limit ?? Math.max(card.limit, Math.floor((50_000 - 4 * expenses) / 100) * 100);
  return { minimumLimit: money(lowest), maximumLimit: money(highest) };
}

export const cardSettingRoutes = Router()
  .get(`${resource}/changeLimits/limits/:cardId`, (request, response) => {
    // No expenses are known here, so a primary card gets the widest range, up to at least 50,000.
    response.json(rangeOf(customer(request), cardOf(request), {}));
  })
  .post(`${resource}/changeLimits/limitsV2/:cardId`, (request, response) => {
    response.json(rangeOf(customer(request), cardOf(request), request.body));
  })
  .get(`${resource}/paymentMethods`, (_request, response) => void response.json(paymentMethods))
  .post(`${resource}/paymentMethods`, (request, response) => {
    const { card: named, newPaymentMethod } = request.body;
    const card = namedCard(customer(request), named);
    // An unknown method is refused before the assignment takes place, so the old one stays.
    contractOf(card).paymentMethod = checkedPaymentMethod(newPaymentMethod);
    response.json(cardDetailJson(request, card));
  })
  .get(`${resource}/sheltraTypes`, (request, response) => {
    response.json(
      Object.entries(insuranceTypes).map(([key, { name, details, percentage }]) => ({
        key,
        description: inLanguageOf(request, name),
        details: details && inLanguageOf(request, details),
        sheltraDisplayPercentage: percentage,
      })),
    );
  });

export function checkedPaymentMethod(asked: unknown): string {
  return (
    paymentMethods.find(({ value }) => value === asked)?.value ??
    refuse('PAYMENT_METHOD', ['Choose how to repay the card.', 'اختر طريقة سداد البطاقة.'])
  );
}

twoPhase(cardSettingRoutes, `${resource}/changeLimits`, {
  check(owner, { card: named, creditCardLendingProgram, newLimit }) {
    const card = namedCard(owner, named);
    const { minimumLimit, maximumLimit } = rangeOf(owner, card, creditCardLendingProgram);
    refuseInArrears(card);
    // Written as a negation because a limit that isn't a number fails both comparisons and must be
    // refused too. Both ends of the range are allowed.
    if (!(valueOf(newLimit) >= minimumLimit.value && valueOf(newLimit) <= maximumLimit.value)) {
      refuse('LIMIT_RANGE', [
        'This limit is outside the range for this card. Choose another one.',
        'هذا الحد خارج النطاق المسموح لهذه البطاقة. اختر حداً آخر.',
      ]);
    }
  },
  commit(owner, { card: named, newLimit }) {
    const card = namedCard(owner, named);
    // This needs the old limit, so it has to run before the next line. With a limit of 10,000 and
    // 7,000 available, a new limit of 12,000 makes 9,000 available, and the 3,000 between them
    // stays.
    card.available = money(card.available + valueOf(newLimit) - card.limit).value;
    card.limit = valueOf(newLimit);
  },
});

twoPhase(cardSettingRoutes, `${resource}/changeSheltra`, {
  check(owner, { card, sheltraType }) {
    // A contract with null insurance counts as NO_SHELTRA, so choosing no insurance is no change
    // for it and is refused.
    const current = contractOf(namedCard(owner, card)).insurance ?? 'NO_SHELTRA';
    if (!insuranceTypes[String(sheltraType)] || sheltraType === current) {
      refuse('SHELTRA_TYPE', ['Choose a plan other than the one you have.', 'اختر خطة غير خطتك الحالية.']);
    }
  },
  commit: (owner, { card, sheltraType }) => void (contractOf(namedCard(owner, card)).insurance = String(sheltraType)),
});

twoPhase(cardSettingRoutes, `${resource}/changePhoneNumber`, {
  check(owner, { card, newPhoneNumber }) {
    namedCard(owner, card);
    if (!/^0?5\d{8}$/.test(String(newPhoneNumber)))
      refuse('MOBILE', ['Enter a Saudi mobile number.', 'أدخل رقم جوال سعودياً.']);
  },
  commit(owner, { card, newPhoneNumber }) {
    // The check lets the number through with or without its leading 0. Taking the last nine digits
    // and adding the 0 stores both spellings alike.
    contractOf(namedCard(owner, card)).mobile = `0${String(newPhoneNumber).slice(-9)}`;
  },
});
