import { type Request, Router } from 'express';

import { notFound } from '#stand-in/bank/errors';
import { inLanguageOf } from '#stand-in/bank/language';
import { sendPage } from '#stand-in/bank/paging';
import { sendPdf } from '#stand-in/bank/pdf';
import { GOLD } from '#stand-in/data/accounts';

import { accountJson, accountOf } from './accounts.ts';
import { lastStatements } from './statements.data.ts';

const statements = '/private/v1/accounts/:id/estatements';

const statementsOf = (request: Request) => (accountOf(request).currency === GOLD ? [] : lastStatements());

/** What stands in the file of one statement. */
function contentOf(request: Request): Record<string, string> {
  const { number, iban, currency } = accountJson(request, accountOf(request));
  const asked = request.params['cacheIndex'];
  const statement = statementsOf(request).find(({ cacheIndex }) => String(cacheIndex) === asked) ?? notFound();
  const { statementId, from, to, issued } = statement;
  return {
    Statement: statementId,
    Account: number,
    IBAN: iban,
    Currency: currency.currency,
    Period: `${from} to ${to}`,
    Issued: issued,
  };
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
    sendPdf(response, 'Account statement', contentOf(request));
  })
  .get(`${statements}/:cacheIndex/xls`, (request, response) => {
    const rows = Object.entries(contentOf(request)).map((row) => row.join('\t'));
    response.type('application/vnd.ms-excel').send(Buffer.from(rows.join('\n')));
  });
