import { type Request, Router } from 'express';

import { dayOf } from '#stand-in/bank/dates';
import { notFound } from '#stand-in/bank/errors';
import { inLanguageOf, type Wording } from '#stand-in/bank/language';
import { money } from '#stand-in/bank/money';
import { sendPage } from '#stand-in/bank/paging';
import { type PdfContent, sendPdf } from '#stand-in/bank/pdf';
import { customer } from '#stand-in/bank/session';
import { words } from '#stand-in/bank/words';
import { GOLD } from '#stand-in/data/accounts';

import { accountOf, ibanOf } from './accounts.ts';
import { lastStatements, periodOf } from './statements.data.ts';

const statements = '/private/v1/accounts/:id/estatements';

const statementsOf = (request: Request) => (accountOf(request).currency === GOLD ? [] : lastStatements());

/** What stands in the file of one statement. */
function contentOf(request: Request) {
  const account = accountOf(request);
  const asked = request.params['cacheIndex'];
  const statement = statementsOf(request).find(({ cacheIndex }) => String(cacheIndex) === asked) ?? notFound();
  const { statementId, from, to, issued } = statement;
  const { opening, bookings, closing } = periodOf(account, from, to);
  const amount = (value: number) => money(value, account.currency);
  return {
    title: ['Account statement', 'كشف حساب'],
    lines: [
      [words.customer, customer(request).fullName],
      [words.account, account.number],
      [words.iban, ibanOf(account.number)],
      [words.from, from],
      [words.to, to],
      [['Opening balance', 'الرصيد الافتتاحي'], amount(opening).customDisplay],
      [['Closing balance', 'الرصيد الختامي'], amount(closing).customDisplay],
      [words.issued, issued],
      [words.reference, statementId],
    ],
    paragraphs:
      bookings.length > 0 ? [] : [['There were no transactions in this period.', 'لا توجد عمليات في هذه الفترة.']],
    table: {
      columns: [
        { heading: words.date },
        { heading: words.description, share: 2 },
        { heading: words.amount, isAmount: true },
        { heading: words.balance, isAmount: true },
      ],
      rows: bookings.map(({ time, text, value, balance }) => [
        dayOf(time),
        text,
        amount(value).display,
        amount(balance).display,
      ]),
    },
  } satisfies PdfContent;
}

/** Monthly statements of the accounts, and how the customer gets them. */
export const statementRoutes = Router()
  .get('/private/v1/users/statements', (_request, response) => void response.json({}))
  .get(statements, (request, response) => {
    const rows = statementsOf(request).map(({ cacheIndex, statementId, month, from, to, issued }) => ({
      cacheIndex,
      statementId,
      monthDesc: inLanguageOf(request, month),
      statementDate: issued,
      fromDate: from,
      toDate: to,
    }));
    sendPage(request, response, rows, 12);
  })
  .get(`${statements}/:cacheIndex/pdf`, (request, response) => {
    sendPdf(response, contentOf(request));
  })
  .get(`${statements}/:cacheIndex/xls`, (request, response) => {
    const { lines, table } = contentOf(request);
    const rows = [...lines, [], table.columns.map(({ heading }) => heading), ...table.rows].map((cells) =>
      cells.map((cell) => inLanguageOf(request, cell as Wording | string)).join('\t'),
    );
    response.type('application/vnd.ms-excel').send(Buffer.from(`\uFEFF${rows.join('\n')}`, 'utf16le'));
  });
