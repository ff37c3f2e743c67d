/*
 * Serves the monthly statements of a credit card as a page of entries, a PDF or a spreadsheet. The
 * list isn't stored: a request works it out again from the card's number. Both downloads take
 * their lines from the same function, so they show the same period and total.
 */
import { type Request, Router } from 'express';

import { bookingsOnCard } from '#stand-in/areas/debit-cards/card-transactions';
import { dayOf } from '#stand-in/bank/dates';
import { notFound } from '#stand-in/bank/errors';
import { inLanguageOf, type Wording } from '#stand-in/bank/language';
import { money } from '#stand-in/bank/money';
import { sendPage } from '#stand-in/bank/paging';
import { sendPdf } from '#stand-in/bank/pdf';
import { words } from '#stand-in/bank/words';
import { maskedNumber } from '#stand-in/data/cards';

import { cardOf } from './cards.ts';
import { dayInMonth } from './contracts.ts';

const resource = '/private/v1/cards/:cardId/estatements';

/** Newest first. Only the card that is used most has a year of them, and a new one has none. */
function statementsOf(request: Request) {
  const { number } = cardOf(request);
  // Numbers given to cards added later end in 7000 plus the card's id, which is how a new card is
  // told apart here.
  const count = number.endsWith('0015') ? 14 : Number(number.slice(-4)) >= 7000 ? 0 : 2;
  const locale = inLanguageOf(request, ['en-GB', 'ar-u-ca-gregory-nu-latn']);
  return Array.from({ length: count }, (_, cacheIndex) => {
    const fromDate = dayInMonth(-cacheIndex - 1, 1);
    const toDate = dayInMonth(-cacheIndex, 0);
    // Noon without a zone is read as local time. A bare date would be read as midnight UTC, which
    // in zones west of it still falls in the month before.
    const monthDesc = new Date(`${fromDate}T12:00`).toLocaleDateString(locale, { month: 'long', year: 'numeric' });
    return { cacheIndex, statementId: `S${fromDate}`, monthDesc, statementDate: toDate, fromDate, toDate };
  });
}

function linesOf(request: Request): [Wording, string][] {
  // `cacheIndex` is a position in the list. One that is out of range or not a number finds no
  // entry and ends in notFound.
  const { fromDate, toDate } = statementsOf(request)[Number(request.params['cacheIndex'])] ?? notFound();
  const card = cardOf(request);
  // Purchases are negative, so subtracting makes the total positive: -64.5 and -18 give 82.5, and
  // money received lowers it. Days compare as text, with both ends of the period included.
  const spent = bookingsOnCard(card)
    .filter(({ time, isPending }) => !isPending && dayOf(time) >= fromDate && dayOf(time) <= toDate)
    .reduce((sum, { value }) => sum - value, 0);
  return [
    [words.card, maskedNumber(card)],
    [words.from, fromDate],
    [words.to, toDate],
    [words.total, money(spent).customDisplay],
  ];
}

export const cardStatementRoutes = Router()
  .get(resource, (request, response) => sendPage(request, response, statementsOf(request)))
  .get(`${resource}/:cacheIndex/pdf`, (request, response) => {
    sendPdf(response, { title: ['Credit card statement', 'كشف حساب البطاقة الائتمانية'], lines: linesOf(request) });
  })
  .get(`${resource}/:cacheIndex/xls`, (request, response) => {
    const rows = linesOf(request).map(([label, value]) => `${inLanguageOf(request, label)}\t${value}`);
    // The leading mark becomes the bytes FF FE, which tell a spreadsheet program that this
    // tab-separated text is UTF-16, so that Arabic labels stay readable.
    response.type('application/vnd.ms-excel').send(Buffer.from(`\uFEFF${rows.join('\n')}`, 'utf16le'));
  });
