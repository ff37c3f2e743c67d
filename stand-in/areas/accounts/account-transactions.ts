/*
 * Answers the requests about an account's transactions: types, search, the latest rows, one
 * record, its PDF receipt, notes and bookmarks. Most handlers find the account with `accountOf`,
 * pick bookings from it and turn them into JSON with `bookingJson`, so a row looks the same
 * whichever route sent it. Changing a note or a bookmark sets a field on the booking that was
 * found. Where a lookup ends in `?? notFound()`, the code after it relies on that call not
 * returning.
 */
import { type Request, Router } from 'express';

import { dayOf } from '#stand-in/bank/dates';
import { notFound } from '#stand-in/bank/errors';
import { inLanguageOf } from '#stand-in/bank/language';
import { money } from '#stand-in/bank/money';
import { sendPage } from '#stand-in/bank/paging';
import { sendPdf } from '#stand-in/bank/pdf';
import { customer } from '#stand-in/bank/session';
import { words } from '#stand-in/bank/words';
import { accountsOf, type BankAccount, type Booking, transactionTypes } from '#stand-in/data/accounts';

import { accountOf } from './accounts.ts';

function bookingJson(request: Request, { currency }: BankAccount, booking: Booking) {
  const { id, time, type, value, promoCode } = booking;
  // `toTimeString()` begins with the local time as HH:MM:SS; eight characters keep that and drop
  // the time zone.
  const [date, clock] = [dayOf(time), time.toTimeString().slice(0, 8)];
  // `journalId` is the id with a J before it, and `update_details` finds the booking by the same
  // form. The formatted date turns 2024-03-05 into 05/03/2024.
  return {
    id,
    nextRecordId: id,
    journalId: `J${id}`,
    transactionCode: booking.code ?? type,
    transactionType: inLanguageOf(request, transactionTypes[type]),
    postingDate: date,
    postingTime: clock,
    processingDate: date,
    formattedProcessingDate: date.split('-').reverse().join('/'),
    transactionDescription: inLanguageOf(request, booking.text),
    transactionDescription4: booking.note,
    transactionExtraDescription: inLanguageOf(request, transactionTypes[type]),
    paymenentStatus: inLanguageOf(request, ['Completed', 'مكتملة']),
    promoCode,
    amount: money(value, currency),
    balance: money(booking.balance, currency),
    category: null,
    alreadyCancelledOrNotCancellable: promoCode === null,
    sariecanellableCandidate: promoCode === 'JM',
    swiftcanellableCandidate: promoCode === 'SF',
  };
}

/** A date such as 2024-3-5 or 2024-03-05, in a form that can be compared. */
const comparable = (date: unknown) =>
  String(date)
    .split('-')
    .map((part) => part.padStart(2, '0'))
    .join('-');

function found(request: Request, account: BankAccount): Booking[] {
  const { dateFrom, dateTo, amountFrom, amountTo, inOut, typeTrans, beneficiaryId, beneficiaryType } = request.query;
  // A parameter that is absent lets every booking pass; those given must all hold at once.
  return account.bookings.filter((booking) => {
    // Days are compared as text, which works only with leading zeros: unpadded, "2024-3-5" would
    // sort after "2024-10-01". Both ends of the range are included.
    const day = dayOf(booking.time);
    // The limits apply to the size of a sum whatever its direction: with `amountFrom` 200, a
    // booking of -250 is found. The sign matters only to `inOut`.
    const amount = Math.abs(booking.value);
    return (
      (!dateFrom || day >= comparable(dateFrom)) &&
      (!dateTo || day <= comparable(dateTo)) &&
      amount >= Number(amountFrom ?? 0) &&
      amount <= Number(amountTo ?? Infinity) &&
      (inOut === 'IN' ? booking.value > 0 : inOut === 'OUT' ? booking.value < 0 : true) &&
      (!typeTrans || booking.type === typeTrans) &&
      (!beneficiaryId || booking.beneficiary?.id === beneficiaryId) &&
      (!beneficiaryType || booking.beneficiary?.type === beneficiaryType)
    );
  });
}

const accounts = '/private/v1/accounts';
const saved = '/private/v1/loans/transactions/saved';

/**
 * Express takes the first route that matches, so `search_by_date` and `last_ten` must stand before
 * `:recordId`, which would otherwise take those words for the id of a record.
 */
export const accountTransactionRoutes = Router()
  .get(`${accounts}/transaction_types`, (request, response) => {
    const types = Object.entries(transactionTypes);
    response.json(types.map(([key, text]) => ({ key, description: inLanguageOf(request, text) })));
  })
  .get(`${accounts}/transactions/:txId/pdf`, (request, response) => {
    // This path names no account, so the bookings of all the customer's accounts are searched.
    // Each is paired with its account, whose number and currency the receipt needs.
    const all = accountsOf(customer(request)).flatMap((account) =>
      account.bookings.map((booking) => ({ account, booking })),
    );
    // Path parameters are text, so the id is turned into text before it is compared.
    const { account, booking } = all.find(({ booking: { id } }) => String(id) === request.params.txId) ?? notFound();
    sendPdf(response, {
      title: ['Transaction receipt', 'إيصال عملية'],
      lines: [
        [words.account, account.number],
        [words.date, dayOf(booking.time)],
        [words.description, booking.text],
        [['Type', 'النوع'], transactionTypes[booking.type]],
        [words.amount, money(booking.value, account.currency)],
        [words.reference, `J${booking.id}`],
      ],
    });
  })
  .get(`${accounts}/:id/transactions/search_by_date`, (request, response) => {
    const account = accountOf(request);
    const rows = found(request, account).map((booking) => bookingJson(request, account, booking));
    sendPage(request, response, rows);
  })
  .get(`${accounts}/:id/transactions/last_ten`, (request, response) => {
    const account = accountOf(request);
    // Nothing is sorted here: these are the first ten bookings in the order in which the account
    // holds them.
    response.json(account.bookings.slice(0, 10).map((booking) => bookingJson(request, account, booking)));
  })
  .patch(`${accounts}/:id/transactions/update_details`, (request, response) => {
    const { journalId, customizedDescription } = request.body as Record<string, string>;
    const booking = accountOf(request).bookings.find(({ id }) => `J${id}` === journalId) ?? notFound();
    // An empty or absent description clears the note to null.
    booking.note = customizedDescription || null;
    response.json({});
  })
  .get(`${accounts}/:id/transactions/:recordId`, (request, response) => {
    const account = accountOf(request);
    const booking = account.bookings.find(({ id }) => String(id) === request.params.recordId) ?? notFound();
    response.json(bookingJson(request, account, booking));
  })
  // Reading and saving bookmarks share a path; reading says so in a header.
  .post(saved, (request, response) => {
    // The path has no account id, so it comes from the body, for reading and saving alike.
    const account = accountOf(request, request.body?.accountId);
    if (request.headers['x-http-method-override'] === 'GET') {
      const rows = account.bookings.filter(({ isSaved }) => isSaved);
      // Returning here keeps a request that only reads from going on to the saving below.
      return void response.json(rows.map((booking) => bookingJson(request, account, booking)));
    }
    // Compared without `String()`, unlike the ids from paths: JSON keeps the type of a value, so
    // `txId` must come in the same type as `id`.
    const booking = account.bookings.find(({ id }) => id === request.body?.txId) ?? notFound();
    booking.isSaved = true;
    response.json({});
  })
  .delete(`${saved}/:accountId/:nextRecordId`, (request, response) => {
    const { accountId, nextRecordId } = request.params;
    const booking = accountOf(request, accountId).bookings.find(({ id }) => String(id) === nextRecordId);
    // Removing a bookmark that was not set succeeds too; only an unknown booking ends in
    // `notFound()`.
    (booking ?? notFound()).isSaved = false;
    response.json({});
  });
