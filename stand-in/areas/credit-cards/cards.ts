import { type Request, Router } from 'express';

import { notFound } from '#stand-in/bank/errors';
import { money } from '#stand-in/bank/money';
import { customer } from '#stand-in/bank/session';
import { type BankCard, cardsOf, maskedNumber, owedOn } from '#stand-in/data/cards';

/** The customer's credit or prepaid card that a request names. */
export function cardOf(request: Request, id: unknown = request.params['cardId']): BankCard {
  return cardsOf(customer(request)).find((card) => String(card.id) === String(id)) ?? notFound();
}

const OPEN = ['NORMAL', 'FREEZE_TEMPORARY', 'ISSUED_NOT_ACTIVATED', 'PENDING_ISSUANCE', 'RISK_STOPPED'];

/** A card as the bank's lists write it. */
export function cardJson(request: Request, card: BankCard) {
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
    cardLimit: money(card.limit),
    availableCredit: String(card.available),
    balance: money(isPrepaid ? card.available : owedOn(card)),
  };
}

/** A card with its details. */
export const cardDetailJson = (request: Request, card: BankCard) => ({
  ...cardJson(request, card),
  availableCredit: money(card.available),
  availableCashAdvance: money(Math.min(card.available, card.limit * 0.3)),
  membershipNumber: `77${card.number.slice(-6)}`,
});

const resource = '/private/v1/cards/credit';

export const cardRoutes = Router()
  .get(resource, (request, response) => {
    response.json(cardsOf(customer(request)).map((card) => cardJson(request, card)));
  })
  .get(`${resource}/:cardId`, (request, response) => void response.json(cardDetailJson(request, cardOf(request))));
