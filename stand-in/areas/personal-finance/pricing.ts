/*
 * Prices a personal finance and remembers the result as a draft. The calculate route passes the
 * request to price and stores input and pricing under the application number, keeping one draft of
 * each kind for a customer. The initialize route reads a draft back so that the customer can go on
 * with it, and applications.ts later compares a submission with it. The function price stores no
 * draft itself; it only computes and, where needed, draws a new number.
 */
import { Router } from 'express';

import { refuse } from '#stand-in/bank/errors';
import { money, valueOf } from '#stand-in/bank/money';
import { customer } from '#stand-in/bank/session';
import { counter, rememberedFor } from '#stand-in/bank/state';
import type { Person } from '#stand-in/data/people';

import { financeNumber, financeOf, PROFIT_RATE } from './finances.ts';
import { refuseWhilePending } from './progress.ts';
import { borrowerOf } from './samples.ts';

const MINIMUM = 5_000;
const MAXIMUM = 500_000;

export interface PricingInput {
  amount?: unknown;
  applicationNumber?: string | null;
  applicationType?: string | null;
  loanAccountIndex?: number | null;
  responsibleLendingInput?: { totalMonthlyExpenses?: unknown } | null;
  salary?: unknown;
  settlements?: { id: number }[] | null;
  tenor?: number | null;
}

export type Pricing = ReturnType<typeof price>;

/** The last pricing of the application that has not been submitted, one of each kind, by its number. */
export const draftsOf = rememberedFor<Person, Map<string, { input: PricingInput; pricing: Pricing }>>(() => new Map());

const nextNumber = counter(7_000_100);

/** What is left of the settled finances is carried over into the new one; the customer gets the amount less the fees. */
export function price(owner: Person, input: PricingInput) {
  const tenor = Number(input.tenor);
  // Written as a negation so that NaN, for which any comparison is false, is refused together with
  // zero and negative values.
  if (!(valueOf(input.amount) > 0 && tenor > 0))
    refuse('AMOUNT', ['Enter an amount and a repayment period.', 'أدخل المبلغ ومدة السداد.']);
  // Only checks that the finance to top up exists; without an index the request ends in not found.
  if (input.applicationType === 'PF_TOPUP') financeOf(owner, input.loanAccountIndex);
  const salary = valueOf(input.salary) || borrowerOf(owner).salary;
  const expenses = valueOf(input.responsibleLendingInput?.totalMonthlyExpenses) || 0;
  // A salary of 10,000 with expenses of 2,000 gives 160,000; 30,000 without expenses gives
  // 600,000, cut to 500,000. Expenses above the salary give 0, not a negative amount.
  const eligibleAmount = Math.max(0, Math.min(20 * (salary - expenses), MAXIMUM));
  const principal = Math.min(valueOf(input.amount), eligibleAmount);
  const settlements = (input.settlements ?? []).map(({ id }) => {
    const { amount, paid } = financeOf(owner, id);
    return { id, accountNumber: financeNumber(owner, id), settlementAmount: money(amount - paid) };
  });
  const settled = settlements.reduce((sum, { settlementAmount }) => sum + settlementAmount.value, 0);
  // Profit is charged on the principal alone, not on the settled remainder: 100,000 at 2.2 for 60
  // months gives 11,000, so a total of 111,000 and 1,850 a month if nothing is settled.
  const profit = money((principal * PROFIT_RATE * tenor) / 1200);
  const total = money(principal + profit.value + settled);
  // lastInstallment below takes what the others leave, so that together they come to the total
  // even if money rounds this one.
  const installment = money(total.value / tenor);
  // These are taken off the payout and not added to the total: a principal of 100,000 less 1,000,
  // 50, 150 and 7.50 leaves a netAmount of 98,792.50.
  const fees = {
    adminFee: money(principal / 100),
    commodityFee: money(50),
    vatAdminFee: money(principal * 0.0015),
    vatCommodityCommission: money(7.5),
  };
  return {
    ...fees,
    settlements,
    applicationNumber: input.applicationNumber || String(nextNumber()),
    eligible: eligibleAmount >= MINIMUM,
    eligibleAmount: money(eligibleAmount),
    maxFinanceAmount: money(MAXIMUM),
    minimumAmount: money(MINIMUM),
    salary: money(salary),
    principalAmount: money(principal),
    profitRate: PROFIT_RATE,
    profitAmount: profit,
    aprAmount: money((principal * PROFIT_RATE) / 100),
    totalLoanAmount: total,
    firstInstallment: installment,
    remainingInstallments: installment,
    lastInstallment: money(total.value - installment.value * (tenor - 1)),
    netAmount: money(Object.values(fees).reduce((rest, { value }) => rest - value, principal)),
    numberOfCommodities: Math.ceil(principal / 500),
    settlementAmount: settled ? money(settled) : null,
    campaignListTypeRests: [{ offerCode: 'STANDARD', tenor: String(tenor), flatRate: PROFIT_RATE.toFixed(3) }],
  };
}

export const pricingRoutes = Router()
  .post(
    '/private/v1/lmp/loans/risk',
    (request, response) => void response.json(borrowerOf(customer(request)).isTrusted),
  )
  .post('/private/v1/lmp/loans/initialize', (request, response) => {
    const owner = customer(request);
    refuseWhilePending(owner);
    const { applicationType = null, loanAccountIndex = null } = request.body as PricingInput;
    const isWanted = ({ input }: { input: PricingInput }) =>
      applicationType === 'PF_TOPUP'
        ? input.applicationType === applicationType && input.loanAccountIndex === loanAccountIndex
        : input.applicationType !== 'PF_TOPUP';
    // A Map keeps insertion order, so findLast takes the newest match. Without one, the empty
    // object leaves the fields undefined, and JSON drops them.
    const { input, pricing } = [...draftsOf(owner).values()].findLast(isWanted) ?? {};
    response.json({
      amount: input?.amount,
      tenor: input?.tenor,
      applicationType: input?.applicationType,
      loanAccountIndex: input?.loanAccountIndex,
      applicationNumber: pricing?.applicationNumber,
      minimumAmount: money(MINIMUM),
    });
  })
  .post('/private/v1/lmp/loans/calculate', (request, response) => {
    const owner = customer(request);
    const input = request.body as PricingInput;
    // Priced before the old draft goes, so a refused request leaves the earlier draft in place.
    const pricing = price(owner, input);
    for (const [number, draft] of draftsOf(owner)) {
      if (draft.input.applicationType === input.applicationType) draftsOf(owner).delete(number);
    }
    draftsOf(owner).set(pricing.applicationNumber, { input, pricing });
    response.json(pricing);
  });
