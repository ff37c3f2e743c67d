/*
 * Shows a customer's takaful contracts, as a list or one in detail, and lets the customer rename
 * them. A contract stores only the size and the number of its payments; paid and remaining sums,
 * dates and past transactions are calculated for each request. The contracts are remembered per
 * person, so a new nickname shows up in later answers.
 */
import { type Request, Router } from 'express';

import { dayOf } from '#stand-in/bank/dates';
import { notFound, refuse } from '#stand-in/bank/errors';
import { inLanguageOf, type Wording } from '#stand-in/bank/language';
import { money } from '#stand-in/bank/money';
import { customer } from '#stand-in/bank/session';
import { rememberedFor } from '#stand-in/bank/state';
import type { Person } from '#stand-in/data/people';

interface Contract {
  id: number;
  nickName: Wording | string;
  /**
   * The amount of one payment; the two counts below are multiplied by it.
   */
  payment: number;
  paymentsMade: number;
  /**
   * All payments of the contract, including those already made.
   */
  payments: number;
}

const contractsOf = rememberedFor(({ sample }: Person): Contract[] =>
  sample === 'amal_01'
    ? [
        { id: 1, nickName: ['Family protection', 'حماية الأسرة'], payment: 500, paymentsMade: 5, payments: 20 },
        { id: 2, nickName: ['Education plan', 'برنامج التعليم'], payment: 1, paymentsMade: 1, payments: 3 },
        { id: 3, nickName: ['Retirement', 'التقاعد'], payment: 750, paymentsMade: 0, payments: 60 },
      ]
    : [],
);

/**
 * Compared as text, because an id from the path is a string while the stored one is a number. Only
 * the customer's own contracts are searched.
 */
const contractOf = (request: Request, id: unknown) =>
  contractsOf(customer(request)).find((contract) => String(contract.id) === String(id)) ?? notFound();
const numberOf = ({ id }: Contract) => `00000770000${id}`;

/** The day of a payment, counted from 1; they fall on the first of each month. */
function dayOfPayment({ paymentsMade }: Contract, payment: number): string {
  // The last payment made falls in the current month. With 5 made, payment 5 is on the first of
  // this month, payment 6 a month later and payment 1 four months earlier. Date carries a month
  // below 0 or above 11 over into another year.
  const now = new Date();
  return dayOf(new Date(now.getFullYear(), now.getMonth() + payment - paymentsMade, 1));
}

const resource = '/private/v1/takaful/contracts';

export const contractRoutes = Router()
  .get(resource, (request, response) => {
    // For the first contract, 5 of 20 payments of 500 make 2,500 paid and 7,500 remaining.
    response.json(
      contractsOf(customer(request)).map((contract) => ({
        id: contract.id,
        number: numberOf(contract),
        nickName: inLanguageOf(request, contract.nickName),
        currency: { currency: 'SAR' },
        alreadyPaidAmount: money(contract.payment * contract.paymentsMade),
        remainingAmount: money(contract.payment * (contract.payments - contract.paymentsMade)),
      })),
    );
  })
  .get(`${resource}/:id`, (request, response) => {
    const contract = contractOf(request, request.params.id);
    const { id, payment, payments, paymentsMade } = contract;
    // The term is in years, rounded up: 20 payments make 2. A contract without payments has null
    // as its last date and no transactions; otherwise these run from the newest payment back to
    // the first.
    response.json({
      accountId: numberOf(contract),
      contractNumber: `TK-2040${id}`,
      paymentAmount: money(payment),
      paymentsMade,
      programFrequency: payments,
      programTerm: Math.ceil(payments / 12),
      startOfProgram: dayOfPayment(contract, 1),
      endOfProgram: dayOfPayment(contract, payments),
      lastPaymentDate: paymentsMade ? dayOfPayment(contract, paymentsMade) : null,
      nextPayDate: dayOfPayment(contract, paymentsMade + 1),
      transactions: Array.from({ length: paymentsMade }, (_, index) => ({
        amount: money(payment),
        date: dayOfPayment(contract, paymentsMade - index),
        referenceNumber: `TK${id}00${paymentsMade - index}`,
      })),
    });
  })
  .patch(`${resource}/update_account_nickname`, (request, response) => {
    const { id, newNickname } = request.body;
    // A blank name is refused, but the limit of 30 counts surrounding spaces too, and the name is
    // kept as typed.
    if (!newNickname?.trim() || newNickname.length > 30)
      refuse('NICKNAME', ['Enter a name of up to 30 characters.', 'أدخل اسماً لا يتجاوز 30 حرفاً.']);
    // Plain text takes the place of the stored pair of wordings.
    contractOf(request, id).nickName = newNickname;
    response.json({});
  });
