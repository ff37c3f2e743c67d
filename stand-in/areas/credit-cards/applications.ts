/*
 * Takes a customer through applying for a credit card and then creates it. The GET routes supply
 * the form's data, and the applicationStep route judges the choice made so far without storing
 * anything. The two-phase transaction repeats those judgements on the final record before its
 * commit adds the card, fills in its contract and keeps its PIN. Steps, check, commit and receipt
 * each derive the limit from the declared expenses, so the record must carry them to the end.
 */
import { Router } from 'express';

import { isoExpiry } from '#stand-in/areas/debit-cards/debit-cards';
import {
  addCreditFamilyCard,
  cardPins,
  checkedPin,
  creditFamily,
  cvvOf,
  newReference,
} from '#stand-in/areas/debit-cards/families';
import { refuse } from '#stand-in/bank/errors';
import { inLanguageOf, type Wording } from '#stand-in/bank/language';
import { activeAccount, money, valueOf } from '#stand-in/bank/money';
import { customer } from '#stand-in/bank/session';
import { twoPhase } from '#stand-in/bank/two-phase';
import { words } from '#stand-in/bank/words';
import { maskedNumber } from '#stand-in/data/cards';
import type { Person } from '#stand-in/data/people';

import { checkedPaymentMethod } from './card-settings.ts';
import { contractOf, products } from './contracts.ts';

const resource = '/private/v1/cards';
/**
 * The first two are product numbers, keys of the products table, while the third is an amount.
 */
const [SIMAH_REFUSES, CASHBACK, LOWEST_LIMIT] = [30, 20, 5_000];

const declarations: Record<string, unknown> = {
  basim02: { declaredCoreExpenses: money(4_000), declaredMonthlyObligations: money(2_000) },
};

/**
 * Each unit of declared core expenses lowers the limit by two: 4,000 gives 25,000 - 8,000 =
 * 17,000. Object() turns a missing program into an empty object, and an amount that can't be read
 * counts as 0, which leaves the full 25,000.
 */
const limitFor = ({ creditCardLendingProgram }: Record<string, unknown>): number =>
  25_000 - 2 * (valueOf(Object(creditCardLendingProgram).declaredCoreExpenses) || 0);

/** Why the bank would not give this card, at this step. */
function objectionTo(record: Record<string, unknown>): Wording | undefined {
  const { applicationStep, cardLogoId } = record;
  // In the step BACHK this objection is held back, so the same card passes there and is turned
  // down in another step. A record that names no step gets the objection too.
  if (applicationStep !== 'BACHK' && cardLogoId === SIMAH_REFUSES) {
    return ["Your credit record doesn't allow this card.", 'سجلك الائتماني لا يسمح بإصدار هذه البطاقة.'];
  }
  // Core expenses of 10,000 leave exactly 5,000 and still pass; 10,001 leave 4,998 and don't.
  if (limitFor(record) < LOWEST_LIMIT)
    return ['Your expenses are too high for a new card.', 'مصروفاتك أعلى مما يسمح بإصدار بطاقة جديدة.'];
  return undefined;
}

function checkChoice(owner: Person, { account, cardLogoId }: Record<string, unknown>): void {
  activeAccount(owner, account);
  // A missing logo becomes NaN, which is no key of the table, and so ends in the refusal too.
  if (!products[Number(cardLogoId)]) refuse('PRODUCT', ['Choose a card.', 'اختر بطاقة.']);
}

export const cardApplicationRoutes = Router()
  .get(`${resource}/applications/details/:accountIndex`, (request, response) => {
    const owner = customer(request);
    activeAccount(owner, request.params['accountIndex']);
    // The first and last words are taken off and the middle ones stay in others. "One Two Three
    // Four" becomes "One Four" without middle names and "One T T Four" with initials.
    const [first, ...others] = owner.fullName.split(' ');
    const last = others.pop();
    response.json({
      noneMiddleName: `${first} ${last}`,
      initialMiddleName: [first, ...others.map((name) => name[0]), last].join(' '),
      fullMiddleName: owner.fullName,
      dependents: 2,
      cityCode: '001',
      educationLevel: 'BACHELOR',
      occupationDescription: 'Engineer',
      paymentMethod: 'M',
      poBox: '4120',
      postalCode: '12211',
    });
  })
  .get(`${resource}/applications/logos/:accountIndex`, (request, response) => {
    activeAccount(customer(request), request.params['accountIndex']);
    response.json(
      Object.entries(products).map(([logoId, { name }]) => ({
        logoId: Number(logoId),
        productNameEnglish: name[0].toUpperCase(),
        productNameArabic: name[1],
        billingCycle: 5,
        organization: 100,
        processControl: 'STD',
      })),
    );
  })
  .get('/private/v1/customer/kyc/updateCustomerKYCinfo/checkUpdatable', (_request, response) => {
    response.json({ updatable: false });
  })
  .get(`${resource}/getResponsibleLendingDetails`, (request, response) => {
    response.json(declarations[customer(request).sample] ?? null);
  })
  .post(`${resource}/applications/applicationStep`, (request, response) => {
    checkChoice(customer(request), request.body);
    const objection = objectionTo(request.body);
    // Only the step RLEND without an objection brings an approved limit. Other steps answer with
    // null there, even when nothing speaks against the card.
    const isApproved = !objection && request.body.applicationStep === 'RLEND';
    response.json({
      ...request.body,
      creditCardCreateApplication: {
        rejectErrorInformation: objection ? [{ description: inLanguageOf(request, objection) }] : [],
        applicationInformation: isApproved ? { approvedLimitMv: { value: limitFor(request.body) } } : null,
      },
    });
  });

twoPhase(cardApplicationRoutes, `${resource}/applications`, {
  check(owner, record) {
    const { cardLogoId, cardPin, deliveryAddress, deliveryMethod, isPlastic, namePrintedOnCard, paymentMethod } =
      record;
    // The objection is worked out first but raised only after the choice, the PIN and the payment
    // method have passed, so a mistake in those is reported before the customer's eligibility.
    const objection = objectionTo(record);
    checkChoice(owner, record);
    checkedPin(cardPin);
    checkedPaymentMethod(paymentMethod);
    if (objection) refuse('NOT_ELIGIBLE', objection);
    if (!namePrintedOnCard) refuse('NAME', ['Choose the name on the card.', 'اختر الاسم الذي يظهر على البطاقة.']);
    // A kiosk hands out plastic cards only, and not the cashback one. By any other delivery method
    // a card without plastic needs no address, while a plastic one needs at least a city.
    const canReach =
      deliveryMethod === 'KIOSK' ? isPlastic && cardLogoId !== CASHBACK : !isPlastic || Object(deliveryAddress).city;
    if (!canReach)
      refuse('DELIVERY', ["We can't deliver this card that way.", 'لا يمكن تسليم هذه البطاقة بهذه الطريقة.']);
  },
  commit(owner, record) {
    const { cardLogoId, cardPin, deliveryMethod, isPlastic, paymentMethod, sheltraType } = record;
    const limit = limitFor(record);
    // A plastic card starts inactive; one without plastic can be used at once.
    const status = creditFamily.statuses[isPlastic ? 'inactive' : 'active'];
    const card = addCreditFamilyCard(owner, {
      limit,
      available: limit,
      isPlastic: !!isPlastic,
      isCashback: cardLogoId === CASHBACK,
      status,
    });
    // contractOf remembers the object it returns, so this changes the stored contract and replaces
    // the product it derived from the cashback flag alone.
    Object.assign(contractOf(card), { productId: cardLogoId, insurance: sheltraType, paymentMethod });
    cardPins().set(card.number, checkedPin(cardPin));
    return {
      receipt: { creditCardNumberMasked: maskedNumber(card) },
      referenceNumber: newReference(),
      expiryDate: isoExpiry(card),
      cvv: deliveryMethod === 'KIOSK' ? null : cvvOf(card),
    };
  },
  receipt: (record) => ({
    title: ['New credit card', 'بطاقة ائتمانية جديدة'],
    lines: [
      [words.card, Object(record['receipt']).creditCardNumberMasked],
      [['Limit', 'الحد'], money(limitFor(record))],
      [words.reference, record['referenceNumber']],
    ],
  }),
});
