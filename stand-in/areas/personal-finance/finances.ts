/*
 * Holds the customer's running finances, built from the borrower's samples, and serves them as
 * JSON along with the archived ones and the offers. The position in the remembered list is the id
 * of a finance, and its number is derived from that, so entries can be added at the end but not
 * moved or removed without changing ids. financeJson works out the installments and dates from the
 * amount, the sum paid, the tenor, the days past due and today.
 */
import { type Request, Router } from 'express';

import { dayFromToday, dayOf } from '#stand-in/bank/dates';
import { notFound } from '#stand-in/bank/errors';
import { inLanguageOf } from '#stand-in/bank/language';
import { money } from '#stand-in/bank/money';
import { customer } from '#stand-in/bank/session';
import { rememberedFor } from '#stand-in/bank/state';
import type { Person } from '#stand-in/data/people';

import { currentApplication } from './progress.ts';
import { borrowerOf, choiceLists, type FinanceSample } from './samples.ts';

export const LMP = '/private/v1/lmp/loans';
export const PROFIT_RATE = 2.2;

export type RunningFinance = Required<FinanceSample>;

/**
 * The defaults come first, so a sample overrides those it sets, and a finance without a tenor of
 * its own gets 60 months.
 */
export const newFinance = (sample: FinanceSample): RunningFinance => ({
  topupType: 'NO_SETTLEMENT',
  daysPastDue: 0,
  tenor: 60,
  ...sample,
});

/** A finance is known by its place in this list. */
export const financesOf = rememberedFor((owner: Person) => (borrowerOf(owner).finances ?? []).map(newFinance));

/**
 * Number(null) would be 0 and pick the first finance, so a missing id becomes NaN, which matches
 * no entry and ends in not found.
 */
export const financeOf = (owner: Person, id: unknown): RunningFinance =>
  financesOf(owner)[Number(id ?? NaN)] ?? notFound();

/**
 * Numbers count from 1 while ids count from 0: id 0 ends in 0001.
 */
export const financeNumber = ({ cif }: Person, id: number): string => `66${cif}${String(id + 1).padStart(4, '0')}`;

function financeJson(request: Request, { amount, paid, tenor, daysPastDue, topupType }: RunningFinance, id: number) {
  // With 60,000 over 60 months and 15,000 paid this is 15, so the start lies 15 months back and
  // the end 45 ahead.
  const installmentsPaid = Math.round((tenor * paid) / amount);
  const today = new Date();
  // Date carries months beyond the year over, and day 27 exists in every month, so no date slips
  // into the following one.
  const inMonths = (count: number) => dayOf(new Date(today.getFullYear(), today.getMonth() + count, 27));
  const installment = money(amount / tenor);
  const overdueSince = dayFromToday(-daysPastDue);
  return {
    id,
    topupType,
    daysPastDue,
    installmentsPaid,
    number: financeNumber(customer(request), id),
    nickName: inLanguageOf(request, ['Personal finance', 'التمويل الشخصي']),
    financeType: inLanguageOf(request, ['Tawarruq', 'تورّق']),
    loanAmount: money(amount),
    amountPaid: money(paid),
    amountLeft: money(amount - paid),
    installmentsTotal: tenor,
    firstInstallment: installment,
    remainingInstallments: installment,
    lastInstallment: money(amount - installment.value * (tenor - 1)),
    profitMargin: PROFIT_RATE,
    startDate: inMonths(-installmentsPaid),
    endDate: inMonths(tenor - installmentsPaid),
    nextDueDate: paid === amount ? null : daysPastDue ? overdueSince : inMonths(1),
  };
}

/**
 * The archived and offers paths stand before the one with :id, because Express tries routes in the
 * order they were added and :id would match those words too.
 */
export const financeRoutes = Router()
  .get(LMP, (request, response) => {
    const owner = customer(request);
    currentApplication(owner); // one that has been approved meanwhile is a finance by now
    response.json(financesOf(owner).map((finance, id) => financeJson(request, finance, id)));
  })
  .get(`${LMP}/archived`, (request, response) => {
    const { archived = [] } = borrowerOf(customer(request));
    response.json(
      archived.map((amount, index) => financeJson(request, newFinance({ amount, paid: amount }), 90 + index)),
    );
  })
  .get(`${LMP}/offers`, (request, response) => {
    const { offers = [] } = borrowerOf(customer(request));
    response.json(
      offers.map(({ title, description, amount, tenor }, id) => ({
        id,
        tenor,
        title: inLanguageOf(request, title),
        description: inLanguageOf(request, description),
        amount: money(amount),
      })),
    );
  })
  .get(`${LMP}/:id`, (request, response) => {
    const { id } = request.params;
    response.json(financeJson(request, financeOf(customer(request), id), Number(id)));
  });

for (const [name, choices] of Object.entries(choiceLists)) {
  financeRoutes.get(`${LMP}/${name}`, (request, response) => {
    response.json(choices.map(([key, text]) => ({ key, description: inLanguageOf(request, text) })));
  });
}
