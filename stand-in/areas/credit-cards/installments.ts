/*
 * Lets a customer pay a card purchase in instalments and shows the plans that result. Purchases
 * come from the card's bookings, and plans are kept per card in remembered state that plansOn
 * fills on first use. A conversion goes through conversionOf twice, in the check and again in the
 * commit, which then takes the purchase off the eligible ones and puts a plan in front of the
 * card's list. The lists, the PDF and the receipt all work out amounts with fullAmount, so their
 * figures agree.
 */
import { type Request, Router } from 'express';

import { bookingsOnCard, type CardBooking } from '#stand-in/areas/debit-cards/card-transactions';
import { dayOf } from '#stand-in/bank/dates';
import { notFound, refuse } from '#stand-in/bank/errors';
import { inLanguageOf, type Wording } from '#stand-in/bank/language';
import { money } from '#stand-in/bank/money';
import { sendPage } from '#stand-in/bank/paging';
import { type PdfContent, sendPdf } from '#stand-in/bank/pdf';
import { setting } from '#stand-in/bank/settings';
import { remembered } from '#stand-in/bank/state';
import { twoPhase } from '#stand-in/bank/two-phase';
import { words } from '#stand-in/bank/words';
import { type BankCard, cardsOf } from '#stand-in/data/cards';
import type { Person } from '#stand-in/data/people';

import { cardOf } from './cards.ts';
import { dayInMonth } from './contracts.ts';
import { largePurchases } from './sample-bookings.ts';

const resource = '/private/v1/cards';
const MOST_ACTIVE_PLANS = 10;

/** How many plans of the busiest card are still running. */
const activeAtStart = setting('activeInstallmentPlans', 3);

interface Terms {
  code: number;
  months: number;
  /** Per cent a month. */
  rate: number;
}

/**
 * The value is positive here, although the booking it comes from is negative. When remaining
 * reaches 0 the plan is completed.
 */
interface Plan extends Terms {
  id: number;
  merchant: Wording | string;
  value: number;
  day: string;
  remaining: number;
}

/**
 * A client picks an offer by its position in this array, since two offers share each code.
 * Changing the order changes what a choice means.
 */
const offers: Terms[] = [
  { code: 0, months: 3, rate: 0 },
  { code: 0, months: 6, rate: 0.5 },
  { code: 1, months: 6, rate: 0.9 },
  { code: 1, months: 12, rate: 1 },
];

const plans = remembered(() => new Map<BankCard, Plan[]>());

/**
 * Each card gets its list on the first call and the same array afterwards, which is why the commit
 * can add to it directly. Only a card whose number ends in 0015 starts with plans, twelve of them;
 * the others start empty.
 */
function plansOn(card: BankCard): Plan[] {
  const sample = (_: unknown, index: number): Plan => {
    const [merchant, value] = largePurchases[(index + 2) % largePurchases.length]!;
    // With 3 active plans the first three have 9, 6 and 3 instalments left and the rest have none.
    // Further active plans would come to 0 or less, so they are held at 1 to keep them running.
    const remaining = index < activeAtStart() ? Math.max(1, 9 - index * 3) : 0;
    // The start date follows from what is left: 9 of 12 remaining puts it three months back. A
    // finished plan goes back twelve months plus its index, so the one at index 4 began sixteen
    // months ago.
    return {
      id: 900 + index,
      merchant,
      value: value + 300,
      code: index % 2,
      months: 12,
      rate: 1,
      remaining,
      day: dayInMonth(remaining - 12 - (remaining ? 0 : index), 10),
    };
  };
  if (!plans().has(card)) plans().set(card, Array.from({ length: card.number.endsWith('0015') ? 12 : 0 }, sample));
  return plans().get(card)!;
}

/**
 * Interest is simple, not compounded: 1,000 over 12 months at 1% a month comes to 1,120, or about
 * 93.33 a month.
 */
const fullAmount = (value: number, { months, rate }: Terms) => value * (1 + (months * rate) / 100);

const planJson = (request: Request, plan: Plan) => ({
  id: plan.id,
  itemId: String(plan.id),
  description: inLanguageOf(request, plan.merchant),
  transactionDescription: inLanguageOf(request, ['Instalment plan', 'خطة تقسيط']),
  transactionAmount: money(plan.value),
  transactionDate: plan.day,
  endDate: plan.remaining ? dayInMonth(plan.remaining, 5) : null,
  nextInstallment: money(fullAmount(plan.value, plan) / plan.months),
  numbersOfInstallment: String(plan.months),
  remaining: String(plan.remaining),
  paymentPlanCode: plan.code,
  paymentPlanStatus: plan.remaining > 0 ? 'ACTIVE' : 'COMPLETED',
});

/**
 * Purchases are booked as negative values, so the sign is turned before amounts are shown or
 * interest is added.
 */
const purchaseJson = (request: Request, { id, merchant, time, value }: CardBooking) => ({
  id,
  itemId: String(id),
  description: inLanguageOf(request, merchant),
  transactionAmount: money(-value),
  transactionDate: dayOf(time),
  installmentOptions: offers.map((terms) => ({
    paymentPlanCode: terms.code,
    numberOfInstallments: String(terms.months),
    interestRate: terms.rate,
    monthlyAmount: money(fullAmount(-value, terms) / terms.months),
    fullPlanAmount: money(fullAmount(-value, terms)),
    expectedEndDate: dayInMonth(terms.months, 5),
  })),
});

const contentOf = (plan: Plan): PdfContent => ({
  title: ['Instalment plan', 'خطة تقسيط'],
  lines: [
    [words.description, plan.merchant],
    [words.amount, money(plan.value)],
    [['Instalments', 'عدد الأقساط'], String(plan.months)],
    [['Monthly instalment', 'القسط الشهري'], money(fullAmount(plan.value, plan) / plan.months)],
    [words.date, plan.day],
  ],
});

export const installmentRoutes = Router()
  .get(`${resource}/:cardId/transactions/underInstallment`, (request, response) => {
    sendPage(
      request,
      response,
      plansOn(cardOf(request)).map((plan) => planJson(request, plan)),
    );
  })
  .get(`${resource}/:cardId/transactions/underInstallment/:itemId/pdf`, (request, response) => {
    sendPdf(
      response,
      contentOf(plansOn(cardOf(request)).find(({ id }) => String(id) === request.params['itemId']) ?? notFound()),
    );
  })
  .get(`${resource}/:cardId/transactions/eligibleForInstallment`, (request, response) => {
    const purchases = bookingsOnCard(cardOf(request)).filter(({ isEligible }) => isEligible);
    sendPage(
      request,
      response,
      purchases.map((purchase) => purchaseJson(request, purchase)),
    );
  });

function conversionOf(
  owner: Person,
  { cardId, selectedInstallmentOption, selectedTransactionIndex }: Record<string, unknown>,
) {
  const card = cardsOf(owner).find(({ id }) => id === cardId) ?? notFound();
  const purchase = bookingsOnCard(card).find(({ id, isEligible }) => isEligible && id === selectedTransactionIndex);
  // The fallback to NaN matters for null, which Number would turn into 0 and so into the first
  // offer. Without a choice there are no terms, and the request is refused.
  const terms = offers[Number(selectedInstallmentOption ?? NaN)];
  if (!purchase || !terms)
    return refuse('NOT_ELIGIBLE', ["This purchase can't be paid in instalments.", 'لا يمكن تقسيط هذه العملية.']);
  // Completed plans don't count. A card with nine running plans may add one more; with ten it is
  // refused.
  if (plansOn(card).filter(({ remaining }) => remaining > 0).length >= MOST_ACTIVE_PLANS) {
    refuse('TOO_MANY_PLANS', ['This card already has 10 active plans.', 'على هذه البطاقة 10 خطط نشطة بالفعل.']);
  }
  return { card, purchase, terms };
}

twoPhase(installmentRoutes, `${resource}/installmentPrograms`, {
  check: (owner, record) => void conversionOf(owner, record),
  commit(owner, record) {
    // Running the rules again catches a purchase converted, or a tenth plan added, since the
    // check. It must come before the flag is cleared, because it accepts only eligible purchases.
    const { card, purchase, terms } = conversionOf(owner, record);
    const { id, merchant, time, value } = purchase;
    // The plan takes over the purchase's id, and all its instalments are still to be paid.
    const plan = { ...terms, id, merchant, value: -value, day: dayOf(time), remaining: terms.months };
    purchase.isEligible = false;
    plansOn(card).unshift(plan);
    return { status: 'ACTIVE', plan };
  },
  // Until the commit has returned a plan there is nothing to print, so the receipt gives notFound.
  receipt: ({ plan }) => contentOf((plan as Plan | undefined) ?? notFound()),
});
