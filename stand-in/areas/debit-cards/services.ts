/*
 * Serves what customers do with a card they hold: freeze it, see its details or PIN, change the
 * PIN, stop it or activate it. Freezing and the lists of reasons are plain routes; the other
 * actions are registered through twoPhase once per card family, so one body serves them all and
 * only paths, statuses and reasons vary. There, check refuses a bad request, and commit looks the
 * card up again and acts on it. Card status and the PIN map are the shared state.
 */
import { type Request, Router } from 'express';

import { refuse } from '#stand-in/bank/errors';
import { encryptFor } from '#stand-in/bank/field-encryption';
import { inLanguageOf, type Wording } from '#stand-in/bank/language';
import { customer } from '#stand-in/bank/session';
import { twoPhase } from '#stand-in/bank/two-phase';

import { isoExpiry, needsNoCode } from './debit-cards.ts';
import {
  cardPins,
  checkedPin,
  creditFamily,
  cvvOf,
  debitFamily,
  families,
  type Family,
  isDebitCard,
  notBlocked,
  ownCard,
} from './families.ts';

export const cardServiceRoutes = Router();

/**
 * The card must be in the opposite state first: FREEZE asks for an active card, and any other
 * operation asks for a frozen one and makes it active again.
 */
function freeze(family: Family, request: Request, named: unknown, operation: unknown): void {
  const isFreeze = operation === 'FREEZE';
  const card = ownCard(family, customer(request), named, isFreeze ? 'active' : 'frozen');
  card.status = family.statuses[isFreeze ? 'frozen' : 'active'];
}

const walletPass = { activationData: 'activation', encryptedPassData: 'pass', wrappedKey: 'key' };

/**
 * FREEZE is a reason for freezeCard only. The stops table has no entry for it, so a permanent stop
 * with this key is refused.
 */
const debitReasons: Record<string, Wording> = {
  LOST: ['Lost', 'مفقودة'],
  STOLEN: ['Stolen', 'مسروقة'],
  FREEZE: ['Frozen', 'موقوفة مؤقتاً'],
  DAMAGED: ['Damaged', 'تالفة'],
};
/** The status in which each reason leaves a card. */
const stops: Record<Family['type'], Record<string, string>> = {
  DEBIT: { LOST: 'LOST', STOLEN: 'STOLEN', DAMAGED: 'DAMAGED' },
  CREDIT: { L: 'LOST', S: 'STOLEN', '60': 'DAMAGED' },
};

cardServiceRoutes
  .post(`${debitFamily.path}/freezeCard`, (request, response) => {
    freeze(debitFamily, request, request.body.card, request.body.reason);
    response.json(request.body);
  })
  .patch('/private/v1/cards/credit/:cardId/freeze', (request, response) => {
    // Credit cards are named in the path and send an operation, while debit cards send both card
    // and reason in the body.
    freeze(creditFamily, request, request.params.cardId, request.body.operation);
    response.json({});
  })
  .get(`${debitFamily.path}/stops/reasons`, (request, response) => {
    response.json(
      Object.entries(debitReasons).map(([key, text]) => ({ key, description: inLanguageOf(request, text) })),
    );
  })
  .get(`${creditFamily.path}/stops/reasons`, (_request, response) => void response.json(['L', 'S', '60', 'X']))
  .post('/private/v1/cards/credit/:cardId/apple_pay_encrypted', (request, response) => {
    // The result is dropped: the call is here to refuse a card that isn't the customer's.
    ownCard(creditFamily, customer(request), request.params.cardId);
    response.json(walletPass);
  })
  .post(
    '/private/v1/cards/credit/:appNumber/apple_pay_encrypted/:logoId/newCard',
    (_request, response) => void response.json(walletPass),
  );

for (const family of families) {
  const { path, statuses, type } = family;

  twoPhase(cardServiceRoutes, `${path}/virtualDetails`, {
    ready: needsNoCode,
    // A frozen card still shows its details, so both statuses are accepted.
    check: (owner, { card }) => void ownCard(family, owner, card, 'active', 'frozen'),
    commit(owner, record) {
      const card = ownCard(family, owner, record['card']);
      // Only a debit card can carry a name of its own. For a credit card, or an empty name, the
      // customer's full name is used.
      const holderName = (isDebitCard(card) && card.name) || owner.fullName;
      return {
        cardNumber: card.number,
        expiryDate: isoExpiry(card),
        holderName,
        cvv: record['requiredCVV'] ? cvvOf(card) : null,
      };
    },
  });

  twoPhase(cardServiceRoutes, type === 'DEBIT' ? '/private/v1/debit/cards/showPins' : `${path}/showPins`, {
    ready: needsNoCode,
    // The card may arrive as card or as cardId; card wins if both are present.
    check: (owner, { card, cardId }) => void ownCard(family, owner, card ?? cardId, ...notBlocked),
    commit(owner, { card, cardId }, _body, request) {
      // A PIN set through changePins is stored under the card number. Until there is one, the
      // customer's own PIN applies.
      const pin = cardPins().get(ownCard(family, owner, card ?? cardId).number) ?? owner.pin;
      return { cardPin: encryptFor(request.get('x-client-plublic-key'), pin) };
    },
  });

  twoPhase(cardServiceRoutes, `${path}/changePins`, {
    ready: needsNoCode,
    // The PIN is tested here so that a bad one is refused before commit; commit then stores what
    // checkedPin returns.
    check(owner, { card, newCardPin }) {
      ownCard(family, owner, card, ...notBlocked);
      checkedPin(newCardPin);
    },
    commit: (owner, { card, newCardPin }) =>
      void cardPins().set(ownCard(family, owner, card).number, checkedPin(newCardPin)),
  });

  // Turns a reason into the resulting status for this family: '60' gives DAMAGED for a credit card
  // but is refused for a debit card. String lets the number 60 match too.
  const stoppedAs = (reason: unknown) =>
    stops[type][String(reason)] ?? refuse('REASON', ['Choose a reason.', 'اختر السبب.']);
  twoPhase(cardServiceRoutes, `${path}/stops`, {
    ready: needsNoCode,
    // Unlike the PIN actions, a stop also accepts a blocked card.
    check(owner, { card, reason }) {
      ownCard(family, owner, card, ...notBlocked, 'blocked');
      stoppedAs(reason);
    },
    commit(owner, { card, reason }) {
      ownCard(family, owner, card).status = stoppedAs(reason);
    },
  });

  twoPhase(cardServiceRoutes, type === 'DEBIT' ? `${path}/activate` : '/private/v2/cards/activations', {
    readPath: type === 'DEBIT' ? `${path}/activate` : `${path}/activations`,
    ready: needsNoCode,
    // Active and frozen cards are caught first to get their own message; after that the card must
    // be inactive.
    check(owner, { card, expMonth, expYear }) {
      if ([statuses.active, statuses.frozen].includes(ownCard(family, owner, card).status)) {
        refuse('CARD_STATUS', ['This card is already activated.', 'هذه البطاقة مفعّلة بالفعل.']);
      }
      // Number drops leading zeros, so an expiry of 08/27 becomes 8 and 27. The comparison is
      // strict: the request must send numbers, not text. Debit cards skip it.
      const [month, year] = ownCard(family, owner, card, 'inactive').expiry.split('/').map(Number);
      if (type === 'CREDIT' && (expMonth !== month || expYear !== year)) {
        refuse('EXPIRY_DATE', [
          "This isn't the date on your card. Check it and try again.",
          'التاريخ لا يطابق المطبوع على بطاقتك. تحقق منه وحاول مرة أخرى.',
        ]);
      }
    },
    commit(owner, { card }) {
      ownCard(family, owner, card).status = statuses.active;
    },
  });
}
