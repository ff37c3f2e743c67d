/*
 * Keeps the bookings of credit and prepaid cards and serves them as lists, searches, saved entries
 * and PDFs. A card's list is made from samples when it is first asked for and then kept, so later
 * bookings and saved marks change the same objects. Requests go through bookingsFor, which merges
 * the card with its supplementary cards; rowsOf filters and formats the result, and bookingOf
 * picks one entry. Other areas read a single card through bookingsOnCard and add to it through
 * bookOnCard.
 */
import { type Request, Router } from 'express';

import { cardOf } from '#stand-in/areas/credit-cards/cards';
import { sampleCreditBookings } from '#stand-in/areas/credit-cards/sample-bookings';
import { dayOf } from '#stand-in/bank/dates';
import { notFound } from '#stand-in/bank/errors';
import { inLanguageOf, type Wording } from '#stand-in/bank/language';
import { money } from '#stand-in/bank/money';
import { sendPage } from '#stand-in/bank/paging';
import { sendPdf } from '#stand-in/bank/pdf';
import { customer } from '#stand-in/bank/session';
import { remembered } from '#stand-in/bank/state';
import { words } from '#stand-in/bank/words';
import { type TransactionType, transactionTypes } from '#stand-in/data/accounts';
import { type BankCard, cardsOf, maskedNumber } from '#stand-in/data/cards';

/** Money that came to a credit or prepaid card (above 0) or left it. */
export interface CardBooking {
  /** Unique among all cards of a customer. */
  id: number;
  time: Date;
  merchant: Wording | string;
  value: number;
  type: TransactionType;
  isPending: boolean;
  isSaved: boolean;
  /** It may still be turned into instalments. */
  isEligible?: boolean;
}

const DAY_MS = 24 * 3600 * 1000;
const merchants: [Wording, number, TransactionType][] = [
  [['Corner Market', 'سوق الحي'], -64.5, 'CARD'],
  [['Palm Coffee', 'قهوة النخيل'], -18, 'CARD'],
  [['Desert Fuel', 'محطة الصحراء'], -120, 'CARD'],
  [['Oasis Books', 'مكتبة الواحة'], -45.25, 'CARD'],
  [['ATM Olaya', 'صراف العليا'], -200, 'CASH'],
  [['Top-up', 'شحن البطاقة'], 450, 'TRANSFER'],
];

/** Three months for the cards that are used most, a few days for the others, nothing for a new one. */
function sampleBookings(card: BankCard): CardBooking[] {
  const { id, number, status } = card;
  // Both tests spot a card without history: one not activated yet, or one added later, whose last
  // four digits start at 7000.
  if (status === 'ISSUED_NOT_ACTIVATED' || Number(number.slice(-4)) >= 7000) return [];
  if (!card.isPrepaid) return sampleCreditBookings(card);
  const [pending, completed] = /0016$/.test(number) ? [3, 60] : [0, 3];
  return Array.from({ length: pending + completed }, (_, index) => {
    const [merchant, value, type] = merchants[index % merchants.length]!;
    const isPending = index < pending;
    // With 3 pending entries, index 2 is still dated now, index 3 lies 1.5 days back and index 4
    // lies 3 days back, so the list is built newest first.
    const time = new Date(Date.now() - (isPending ? 0 : (index - pending + 1) * 1.5 * DAY_MS));
    return {
      id: id * 1000 + index + 1,
      time,
      merchant,
      value,
      type,
      isPending,
      isSaved: pending > 0 && [4, 8].includes(index),
    };
  });
}

/**
 * The key is the card object itself, not its number, so a lookup must use the very object from the
 * customer's card list; a copy would start with fresh samples.
 */
const bookings = remembered(() => new Map<BankCard, CardBooking[]>());

/** Newest first. */
export function bookingsOnCard(card: BankCard): CardBooking[] {
  if (!bookings().has(card)) bookings().set(card, sampleBookings(card));
  return bookings().get(card)!;
}

export function bookOnCard(card: BankCard, entry: Pick<CardBooking, 'value' | 'merchant' | 'type'>): void {
  const list = bookingsOnCard(card);
  // Fetching the list first makes sure the samples exist before the new entry goes on top. The id
  // continues the count: card 2 with 3 entries gives 2004. Ids stay unique while entries aren't
  // removed and a card has fewer than 1000.
  list.unshift({ id: card.id * 1000 + list.length + 1, time: new Date(), isPending: false, isSaved: false, ...entry });
}

function cardBookingJson(request: Request, booking: CardBooking) {
  const { id, time, merchant, value, type, isPending, isEligible } = booking;
  const say = (text: Wording | string) => inLanguageOf(request, text);
  const common = { transactionId: id, merchant: say(merchant), amountSR: money(value), transactionDate: dayOf(time) };
  // A pending booking gets the short form, without `itemId`, transaction type or instalment
  // eligibility.
  if (isPending) return { ...common, statusDescription: say(['Pending', 'معلّقة']) };
  return {
    ...common,
    itemId: String(id),
    transactionCode: `T${id}`,
    amount: money(value),
    date: dayOf(time),
    status: say(['Completed', 'مكتملة']),
    transactionType: type,
    transactionDescription: say(transactionTypes[type]),
    description: say(merchant),
    paymentPlanEligibility: isEligible ? 'E' : null,
  };
}

/**
 * Checks a booking against the search fields of the query; one that is absent doesn't restrict.
 * The amount is compared without its sign, so a purchase of -120 fits `amountFrom=100`. Types and
 * states arrive as one text separated by a semicolon and a space. A missing date bound is replaced
 * by the booking's own day, which then passes.
 */
function fits({ query }: Request, { value, type, time, isPending }: CardBooking): boolean {
  const { amountFrom, amountTo, typeTrans, dateFrom, dateTo, txStatus } = query as Record<string, string | undefined>;
  const [size, day] = [Math.abs(value), dayOf(time)];
  return (
    size >= Number(amountFrom ?? 0) &&
    size <= Number(amountTo ?? Infinity) &&
    (typeTrans?.split('; ').includes(type) ?? true) &&
    (txStatus?.split('; ').includes(isPending ? 'PENDING' : 'APPROVED') ?? true) &&
    day >= (dateFrom ?? day) &&
    day <= (dateTo ?? day)
  );
}

/** With those of the card's supplementary cards, unless only its own are asked for. */
function bookingsFor(request: Request): CardBooking[] {
  const card = cardOf(request);
  const others = request.query['transactionType'] === 'PRIMARY' ? [] : cardsOf(customer(request));
  // flatMap makes a new array, so sorting leaves the kept lists in their order. The bookings
  // inside are still the kept objects.
  return [card, ...others.filter(({ primaryId }) => primaryId === card.id)]
    .flatMap(bookingsOnCard)
    .sort((one, other) => other.time.getTime() - one.time.getTime());
}

const rowsOf = (request: Request, isWanted: (booking: CardBooking) => boolean) =>
  bookingsFor(request)
    .filter(isWanted)
    .map((booking) => cardBookingJson(request, booking));

/**
 * Accepts the plain id as well as the form with a leading T that cardBookingJson sends as
 * `transactionCode`: both 2004 and T2004 find booking 2004. It searches the supplementary cards
 * too, unless the query asks for the primary card only.
 */
const bookingOf = (request: Request, key: unknown) =>
  bookingsFor(request).find(({ id }) => String(id) === String(key).replace('T', '')) ?? notFound();

const cards = '/private/v1/cards';

export const cardTransactionRoutes = Router()
  .get(`${cards}/credit/:cardId/has_suplemetary_cards`, (request, response) => {
    const { id } = cardOf(request);
    response.json(cardsOf(customer(request)).some(({ primaryId }) => primaryId === id));
  })
  .get(`${cards}/saved/:cardId`, (request, response) => void response.json(rowsOf(request, ({ isSaved }) => isSaved)))
  .post(`${cards}/saved/:cardId`, (request, response) => {
    // This sets the mark on the kept booking itself, which is why later lists show it.
    bookingOf(request, request.body.itemId).isSaved = true;
    response.json({});
  })
  .delete(`${cards}/underinstallments/:cardId/unsave/:itemId`, (request, response) => {
    bookingOf(request, request.params.itemId).isSaved = false;
    response.json({});
  });

// Registers the same three routes for completed and for pending bookings. List and search have
// different path shapes in the two cases, so both are spelled out rather than built from the name.
for (const { name, isPending, list, search } of [
  { name: 'completed', isPending: false, list: 'transactions/completed_supplementary', search: 'transactions' },
  { name: 'pending', isPending: true, list: 'transactions/pending', search: 'pending/transactions' },
]) {
  cardTransactionRoutes
    .get(`${cards}/:cardId/${list}`, (request, response) => {
      sendPage(
        request,
        response,
        rowsOf(request, (booking) => booking.isPending === isPending),
      );
    })
    .get(`${cards}/:cardId/${search}/search_by_period`, (request, response) => {
      const hits = rowsOf(request, (booking) => booking.isPending === isPending && fits(request, booking));
      // Without a `page` in the query the caller gets the bare array of all hits; with one, the
      // answer goes through sendPage.
      if (request.query['page'] === undefined) response.json(hits);
      else sendPage(request, response, hits);
    })
    .get(`${cards}/:cardId/transactions/${name}/:key/pdf`, (request, response) => {
      const { id, merchant, time, value } = bookingOf(request, request.params['key']);
      sendPdf(response, {
        title: ['Card transaction', 'عملية بطاقة'],
        lines: [
          [words.card, maskedNumber(cardOf(request))],
          [words.description, merchant],
          [words.date, dayOf(time)],
          [words.amount, money(value)],
          [words.reference, `T${id}`],
        ],
      });
    });
}
