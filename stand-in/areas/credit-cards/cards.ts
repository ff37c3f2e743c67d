/*
 * Finds the customer's cards and turns them into the JSON that the card routes send. A request
 * passes through cardOf, which searches only the cards of the logged-in customer, and then through
 * cardJson for lists or cardDetailJson for a single card. The detail form builds on the list form
 * and adds what the card's contract holds, so a change to cardJson shows in both.
 */
import { join } from 'node:path';

import { type Request, Router } from 'express';

import { notFound } from '#stand-in/bank/errors';
import { inLanguageOf } from '#stand-in/bank/language';
import { money } from '#stand-in/bank/money';
import { customer } from '#stand-in/bank/session';
import { type BankCard, cardsOf, maskedNumber, owedOn } from '#stand-in/data/cards';

import { contractOf, dayInMonth, insuranceTypes, products } from './contracts.ts';

/** The customer's credit or prepaid card that a request names. */
export function cardOf(request: Request, id: unknown = request.params['cardId']): BankCard {
  // Ids are compared as text because a route parameter is a string. An id that belongs to someone
  // else ends like an unknown one, in notFound.
  return cardsOf(customer(request)).find((card) => String(card.id) === String(id)) ?? notFound();
}

/**
 * A status missing from this list makes the card count as CLOSED.
 */
const OPEN = ['NORMAL', 'FREEZE_TEMPORARY', 'ISSUED_NOT_ACTIVATED', 'PENDING_ISSUANCE', 'RISK_STOPPED'];

function productJson(request: Request, card: BankCard) {
  const { productId } = contractOf(card);
  // The product must be a key of the products table, or reading its name throws.
  return { productId: String(productId), cardType: inLanguageOf(request, products[productId]!.name) };
}

/** A card as the bank's lists write it. */
export function cardJson(request: Request, card: BankCard) {
  // A prepaid card gets no product fields, and its balance is the money left on it; for other
  // cards the balance is what is owed. Spreading false adds nothing.
  const { id, status, isPlastic, isPrepaid, delinquentCode } = card;
  return {
    id,
    number: maskedNumber(card),
    type: 'CREDIT',
    holderName: customer(request).fullName,
    expiryDate: card.expiry,
    isPlastic,
    isPrepaid,
    primary: card.primaryId === null,
    cardStatusCode: status,
    status: OPEN.includes(status) ? 'OPEN_0' : 'CLOSED',
    statusDescription: status === 'NORMAL' ? 'ACTIVE' : 'INACTIVE',
    delinquentCode,
    cardTypePrimary: card.primaryId === null ? 'P' : 'S',
    isCashback: String(card.isCashback),
    ...(!isPrepaid && productJson(request, card)),
    cardLimit: money(card.limit),
    availableCredit: String(card.available),
    balance: money(isPrepaid ? card.available : owedOn(card)),
  };
}

/** A card with its details. The almost empty one has no insurance status. */
export function cardDetailJson(request: Request, card: BankCard) {
  // Fields written after the spread win, so availableCredit changes here from the list's plain
  // string to a money object. Cash is capped at 30% of the limit: with a limit of 10,000 and 2,000
  // available it is 2,000, with 8,000 available it is 3,000. Without a number of its own the card
  // shows the customer's mobile number.
  const { insurance, minimumDue, mobile, paymentMethod, statement } = contractOf(card);
  return {
    ...cardJson(request, card),
    availableCredit: money(card.available),
    availableCashAdvance: money(Math.min(card.available, card.limit * 0.3)),
    membershipNumber: `77${card.number.slice(-6)}`,
    city: 'Riyadh',
    dueDate: dayInMonth(1, 5),
    minimumDue: money(minimumDue),
    mobileNumber1: mobile ?? `0${customer(request).mobile.slice(-9)}`,
    paymentMethod,
    sadadRefNumber: `9100${card.number.slice(-6)}`,
    sheltraSubscriptionStatus: insurance,
    sheltraSubscriptionTitle: insurance && inLanguageOf(request, insuranceTypes[insurance]!.name),
    statementBalance: money(statement),
  };
}

const resource = '/private/v1/cards';
/**
 * The path starts from this module's folder, so moving the module breaks it.
 */
const pictures = join(import.meta.dirname, '../../../public/assets/images/cards');

export const cardRoutes = Router()
  .get(`${resource}/credit`, (request, response) => {
    response.json(cardsOf(customer(request)).map((card) => cardJson(request, card)));
  })
  .get(
    `${resource}/credit/:cardId`,
    (request, response) => void response.json(cardDetailJson(request, cardOf(request))),
  )
  .get(`${resource}/credit_with_sheltre/:cardId`, (request, response) => {
    response.json(cardDetailJson(request, cardOf(request)));
  })
  .get(`${resource}/supplementary/:cardId`, (request, response) => {
    // Looking up the primary card first means that an unknown id gives notFound instead of an
    // empty list.
    const { id } = cardOf(request);
    const cards = cardsOf(customer(request)).filter(({ primaryId }) => primaryId === id);
    response.json(cards.map((card) => cardJson(request, card)));
  })
  .get(`${resource}/images/:productId`, (request, response) => {
    // The file name comes from the products table and not from the request; an id outside the
    // table gives notFound.
    const { picture } = products[Number(request.params['productId'])] ?? notFound();
    response.sendFile(picture, { root: pictures });
  });
