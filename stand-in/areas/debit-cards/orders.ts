/*
 * Handles the orders that produce a card or change its form: new debit and prepaid cards, turning
 * a virtual card into a plastic one, and replacing a stopped card. Most run through twoPhase,
 * where `check` refuses bad input, `debit` names the fee, `commit` changes the cards and `receipt`
 * reads the finished record. Cards are added through addDebitCard and addCreditFamilyCard, which
 * give them their numbers. The last loop registers conversion and replacement once for each card
 * family.
 */
import { type Request, type Response, Router } from 'express';

import { cardJson } from '#stand-in/areas/credit-cards/cards';
import { convert } from '#stand-in/areas/transfers/rates';
import { dayOf } from '#stand-in/bank/dates';
import { notFound, refuse } from '#stand-in/bank/errors';
import type { Wording } from '#stand-in/bank/language';
import { activeAccount, type Debit, money } from '#stand-in/bank/money';
import type { PdfContent } from '#stand-in/bank/pdf';
import { customer } from '#stand-in/bank/session';
import { remembered } from '#stand-in/bank/state';
import { twoPhase } from '#stand-in/bank/two-phase';
import { words } from '#stand-in/bank/words';
import { accountsOf } from '#stand-in/data/accounts';
import { maskedNumber } from '#stand-in/data/cards';
import type { Person } from '#stand-in/data/people';

import { addDebitCard, debitCardJson, debitCardsOf, isoExpiry, needsNoCode } from './debit-cards.ts';
import {
  addCreditFamilyCard,
  cardPins,
  checkedPin,
  creditFamily,
  cvvOf,
  debitFamily,
  families,
  isDebitCard,
  newReference,
  notBlocked,
  type OwnCard,
  ownCard,
} from './families.ts';

const CARD_FEE = 30;
const CARD_VAT = 4.5;
const COURIER_FEE = 20;
const COURIER_VAT = 3;
const MOST_DEBIT_CARDS = 8;
const DELIVERY_MS = 5 * 24 * 3600 * 1000;

/**
 * Shown in the replacement record; feeFrom works out the amount to take separately, from the same
 * constants.
 */
const fees = { fee: money(CARD_FEE), feeWithoutVAT: money(CARD_FEE), vat: money(CARD_VAT) };
const deliveryDay = () => dayOf(new Date(Date.now() + DELIVERY_MS));
const primaryAccount = (owner: Person) => accountsOf(owner).find(({ primary }) => primary);
/** An account in another currency pays what the riyals cost in it. */
function feeFrom(owner: Person, named: unknown, extra = 0): Debit {
  const account = activeAccount(owner, named);
  const { currency } = account;
  // The sum is built in riyals and converted once: 30 + 4.5 = 34.5, or 57.5 with the courier's 23.
  // `extra` may be negative, which replacements use to leave out the VAT.
  const value = convert(CARD_FEE + CARD_VAT + extra, 'SAR', currency);
  return { account, value, currency, text: ['Card fee', 'رسوم بطاقة'], type: 'CARD' };
}
/** A card's fees come from its own account, or else from the customer's primary one. */
const accountBehind = (owner: Person, card: OwnCard) =>
  isDebitCard(card) ? card.accountIds[0] : primaryAccount(owner);

/**
 * Pickup at a kiosk needs no address. The ways F and S need one with a city, and any other way is
 * refused.
 */
function checkDelivery(way: unknown, address: unknown): void {
  if (way !== 'KIOSK' && !(['F', 'S'].includes(String(way)) && Object(address).city)) {
    refuse('DELIVERY', ['Choose where the card should go.', 'حدّد مكان استلام البطاقة.']);
  }
}

function checkOrder(
  { plastic, deliveryMethod, deliveryAddress, pinCard }: Record<string, unknown>,
  name: unknown,
): void {
  if (!name) refuse('NAME', ['Choose the name on the card.', 'اختر الاسم على البطاقة.']);
  // Delivery matters for a plastic card only, and a PIN is checked here only if one was given.
  // Orders that require a PIN must check it themselves.
  if (plastic) checkDelivery(deliveryMethod, deliveryAddress);
  if (pinCard) checkedPin(pinCard);
}

/**
 * The default total is 34.5, the fee with its VAT; orders that cost something else pass their own.
 */
const receiptOf = (title: Wording, number: unknown, reference: unknown, total = CARD_FEE + CARD_VAT): PdfContent => ({
  title,
  lines: [
    [words.card, maskedNumber({ number: String(number) })],
    [words.total, money(total)],
    [words.reference, reference],
  ],
});

function sendNames(request: Request, response: Response): void {
  const { fullName } = customer(request);
  const [first, ...rest] = fullName.split(' ');
  // For "First Middle Last" the three forms are "First Last", "First M Last" and the full name.
  // With just two words, the forms with a middle name are null.
  const hasMiddleName = rest.length > 1;
  response.json({
    embossedName: `${first} ${rest.at(-1)}`,
    embossedNameWithInitial: hasMiddleName ? `${first} ${rest[0]?.[0]} ${rest.at(-1)}` : null,
    embossedNameWithMiddleName: hasMiddleName ? fullName : null,
  });
}

export const cardOrderRoutes = Router()
  .get('/private/v1/cards/prepaid/application/embossed_name', sendNames)
  .post('/private/v1/generateATMReference', (request, response) => {
    const { id } = activeAccount(customer(request), request.body.accountId);
    response.json({ accountId: String(id), cif: customer(request).cif, referenceNumber: newReference() });
  })
  .post('/private/v1/atmCardIssue', (request, response) => {
    const owner = customer(request);
    const account = accountsOf(owner).find(({ number }) => number === request.body.accountNumber) ?? notFound();
    // The empty record skips the delivery and PIN checks, so only the name is required on this
    // route.
    checkOrder({}, request.body.nameOnCard);
    addDebitCard(owner, {
      accountIds: [account.id],
      name: request.body.nameOnCard,
      status: debitFamily.statuses.inactive,
    });
    response.json({});
  });

// The plain and the virtual path share all their handlers; whether the card is plastic is decided
// by the `plastic` field, not by the path.
for (const path of [`${debitFamily.path}/new`, `${debitFamily.path}/virtual/new`]) {
  cardOrderRoutes
    .get(
      `${path}/card_fee`,
      (_request, response) => void response.json({ cardFee: CARD_FEE, vat: CARD_VAT.toFixed(2) }),
    )
    .get(
      `${path}/delivery_fee`,
      (_request, response) => void response.json({ deliveryFee: COURIER_FEE, vat: COURIER_VAT }),
    )
    .get(`${path}/embossed_name`, sendNames);
  twoPhase(cardOrderRoutes, path, {
    ready: needsNoCode,
    check(owner, record) {
      checkOrder(record, record['printedCustomerName']);
      // Closed cards stay in the list, so they count towards the 8 as well.
      if (debitCardsOf(owner).length >= MOST_DEBIT_CARDS)
        refuse('CD020', ['You already have the maximum number of cards.', 'وصلت إلى الحد الأقصى لعدد البطاقات.']);
    },
    debit: (owner, { accountId }) => feeFrom(owner, accountId),
    commit(owner, { accountId, plastic, pinCard, printedCustomerName }) {
      // A plastic card has to be activated after it arrives, while a virtual one can be used at
      // once.
      const status = debitFamily.statuses[plastic ? 'inactive' : 'active'];
      const card = addDebitCard(owner, {
        accountIds: [Number(accountId)],
        isPlastic: !!plastic,
        name: String(printedCustomerName),
        status,
      });
      // Without a PIN in the order nothing is stored, and the card goes by its owner's PIN.
      if (pinCard) cardPins().set(card.number, checkedPin(pinCard));
      return {
        cardId: String(card.id),
        cardNumber: card.number,
        expiryDate: isoExpiry(card),
        cvv: cvvOf(card),
        issuanceDate: new Date().toISOString(),
        journalId: newReference(),
      };
    },
    receipt: ({ cardNumber, journalId }) => receiptOf(['New debit card', 'بطاقة خصم جديدة'], cardNumber, journalId),
  });
}

twoPhase(cardOrderRoutes, '/private/v2/cards/prepaid/application', {
  readPath: '/private/v1/cards/prepaid/application',
  ready: needsNoCode,
  check(_owner, record) {
    checkOrder(record, record['embossedName']);
    // A PIN is required here, unlike in the debit order: checkOrder lets a missing one pass, this
    // line doesn't.
    checkedPin(record['pinCard']);
  },
  debit: (owner, { account }) => feeFrom(owner, account),
  commit(owner, { plastic, pinCard, deliveryMethod }) {
    const status = creditFamily.statuses[plastic ? 'inactive' : 'active'];
    const card = addCreditFamilyCard(owner, { isPrepaid: true, isPlastic: !!plastic, status });
    // The PIN is stored under the new number, so the card has to be added first.
    cardPins().set(card.number, checkedPin(pinCard));
    return {
      cardId: String(card.id),
      receipt: { creditCardNumberMasked: maskedNumber(card) },
      expiryDate: isoExpiry(card),
      cvv: cvvOf(card),
      deliveryDate: plastic ? deliveryDay() : new Date().toISOString(),
      shipmentChargesDescription: newReference(),
      kioskReferenceNumber: deliveryMethod === 'KIOSK' ? newReference() : null,
    };
  },
  receipt: ({ receipt, shipmentChargesDescription }) =>
    receiptOf(
      ['New prepaid card', 'بطاقة مسبقة الدفع جديدة'],
      Object(receipt).creditCardNumberMasked,
      shipmentChargesDescription,
    ),
});

/**
 * Remembers replaced cards by object. The old card stays in its list with its status unchanged, so
 * without this set it could be replaced again and again.
 */
const reissued = remembered(() => new Set<OwnCard>());

/** A new card with the old one's accounts, limits and money. */
function replace(owner: Person, old: OwnCard, request: Request) {
  reissued().add(old);
  if (isDebitCard(old)) {
    // The copy carries the old id, which would win over the new one in debitCardFrom, so the next
    // free place is given here. The number is replaced by addDebitCard.
    const card = addDebitCard(owner, { ...old, id: debitCardsOf(owner).length, status: debitFamily.statuses.inactive });
    return { ...debitCardJson(owner, card), cvv: card.isPlastic ? null : cvvOf(card) };
  }
  const card = addCreditFamilyCard(owner, { ...old, status: creditFamily.statuses.inactive });
  // Must come after the copy, which takes over the available amount. With a limit of 8,000 and
  // 5,600 available, the new card starts with 5,600 and the old one returns to 8,000, so the 2,400
  // spent isn't counted twice. An old prepaid card is left with 0 because its money has moved.
  old.available = old.isPrepaid ? 0 : old.limit;
  return { ...cardJson(request, card), cvv: card.isPlastic ? null : cvvOf(card) };
}

for (const family of families) {
  // Only a debit card sent by way F pays for the courier: 20 + 3 = 23. Debit and receipt both use
  // this function, so their totals match.
  const courierFee = (way: unknown) => (family === debitFamily && way === 'F' ? COURIER_FEE + COURIER_VAT : 0);
  twoPhase(cardOrderRoutes, `/private/v1/cards/${family.type.toLowerCase()}/convertVirtualCard`, {
    ready: needsNoCode,
    // Puts the masked number into the record, where the receipt later reads it.
    create: (owner, { cardId }) => ({ maskedNumber: maskedNumber(ownCard(family, owner, cardId)) }),
    check(owner, { cardId, deliveryOption, deliveryAddress }) {
      // Naming the allowed states also refuses cards that the bank has blocked or that are closed.
      if (ownCard(family, owner, cardId, ...notBlocked).isPlastic)
        refuse('PLASTIC', ['This is already a plastic card.', 'هذه البطاقة بلاستيكية بالفعل.']);
      checkDelivery(deliveryOption, deliveryAddress);
    },
    debit: (owner, { cardId, deliveryOption }) =>
      feeFrom(owner, accountBehind(owner, ownCard(family, owner, cardId)), courierFee(deliveryOption)),
    commit(owner, { cardId }) {
      ownCard(family, owner, cardId).isPlastic = true;
      const referenceNumber = newReference();
      return { referenceNumber, statusDescription: referenceNumber };
    },
    receipt: (record) =>
      receiptOf(
        ['Plastic card', 'بطاقة بلاستيكية'],
        record['maskedNumber'],
        record['referenceNumber'],
        CARD_FEE + CARD_VAT + courierFee(record['deliveryOption']),
      ),
  });

  // The credit family's record has no field for VAT, so its fee is all that is taken.
  const vatIncluded = family === debitFamily ? 0 : CARD_VAT;
  // For credit and prepaid cards `vatIncluded` is 4.5 and gets subtracted, so 30 is taken; for
  // debit cards it is 0 and the full 34.5 is taken.
  twoPhase(cardOrderRoutes, `${family.path}/reissues`, {
    ready: needsNoCode,
    create: (owner) => ({ ...fees, holderName: owner.fullName, reissueDate: dayOf(new Date()) }),
    check(owner, record) {
      const card = ownCard(family, owner, record['card']);
      // The four listed statuses, blocked among them, all count as open. A card can be replaced
      // only once its status is something else.
      if (Object.values(family.statuses).includes(card.status))
        refuse('CARD_OPEN', ['Stop this card before you replace it.', 'ألغِ البطاقة قبل استبدالها.']);
      if (reissued().has(card))
        refuse('REISSUED', ['This card has already been replaced.', 'سبق استبدال هذه البطاقة.']);
    },
    debit: (owner, { card }) => feeFrom(owner, accountBehind(owner, ownCard(family, owner, card)), -vatIncluded),
    // The request is passed on because replace needs it to describe a credit or prepaid card with
    // cardJson.
    commit: (owner, { card }, _body, request) => ({
      card: replace(owner, ownCard(family, owner, card), request),
      journalId: newReference(),
    }),
    // A debit card's JSON carries its number as `accountNumber`, so that field is tried before
    // `number`. The total leaves out the same VAT as the debit above.
    receipt: ({ card, journalId }) =>
      receiptOf(
        ['Replacement card', 'بطاقة بديلة'],
        Object(card).accountNumber ?? Object(card).number,
        journalId,
        CARD_FEE + CARD_VAT - vatIncluded,
      ),
  });
}
