/*
 * Shows customers their loans, as a list, singly or with transactions. `loansOf` holds the working
 * copy of each customer's loans, and the settlement in the aftersales changes those same objects,
 * so its effect is visible here at once.
 */
import { type Request, Router } from 'express';

import { transactionsOf } from '#stand-in/areas/leases/loan-transactions';
import { notFound } from '#stand-in/bank/errors';
import { inLanguageOf } from '#stand-in/bank/language';
import { money } from '#stand-in/bank/money';
import { customer } from '#stand-in/bank/session';
import { rememberedFor } from '#stand-in/bank/state';
import type { Person } from '#stand-in/data/people';

import { type Loan, sampleLoans } from './samples.ts';

/**
 * The clone is needed because a settlement writes into the loan; without it the sample data itself
 * would change. Customers without samples get an empty list.
 */
export const loansOf = rememberedFor((owner: Person) => structuredClone(sampleLoans[owner.sample] ?? []));

/** The loan that the path names as `:id`. */
export const loanOf = (request: Request): Loan =>
  loansOf(customer(request)).find(({ id }) => String(id) === request.params['id']) ?? notFound();

/**
 * The part common to the list and the single loan. Markup and payments are not sent.
 */
export const loanJson = (request: Request, { id, number, loanType, nickName, paid, left }: Loan) => ({
  id,
  number,
  loanType,
  nickName: inLanguageOf(request, nickName),
  alreadyPaidAmount: money(paid),
  balance: money(left),
});

export const loanRoutes = Router()
  .get('/private/v1/loans', (request, response) => {
    response.json(loansOf(customer(request)).map((loan) => loanJson(request, loan)));
  })
  .get('/private/v1/loans/:id/transactions', (request, response) => {
    response.json(transactionsOf(request, loanOf(request), 24, 15));
  })
  .get('/private/v1/loans/:id', (request, response) => {
    const loan = loanOf(request);
    // The total is derived, not stored: 782,000 paid and 68,000 left make 850,000. A settlement
    // moves the rest from `left` to `paid`, so the total stays the same.
    response.json({
      ...loanJson(request, loan),
      totalAmount: money(loan.paid + loan.left),
      installmentAmount: money(loan.installment),
    });
  });
