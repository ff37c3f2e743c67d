import { randomUUID } from 'node:crypto';

import { type Request, Router } from 'express';

import { notFound, refuse } from '#stand-in/bank/errors';
import { money } from '#stand-in/bank/money';
import { sendPdf } from '#stand-in/bank/pdf';
import { customer } from '#stand-in/bank/session';
import { rememberedFor } from '#stand-in/bank/state';

import { accountJson, accountOf } from './accounts.ts';

interface Letter {
  id: string;
  title: string;
  lines: Record<string, string>;
}

const letters = '/private/v1/eStatementStamp';
const lettersOf = rememberedFor((): Letter[] => []);

/** What the letter says is what was true when it was ordered. */
function write(request: Request): Letter {
  const { accountIndex, typeLetter } = request.body;
  const account = accountOf(request, accountIndex);
  const { number, iban } = accountJson(request, account);
  const lines = { Customer: customer(request).fullName, IBAN: iban };
  const issued = { Issued: new Date().toISOString().slice(0, 10) };
  const id = randomUUID();
  if (typeLetter === 'IBAN') return { id, title: 'IBAN letter', lines: { ...lines, BBAN: number, ...issued } };
  if (typeLetter !== 'BALANCE') refuse('LETTER', 'There is no such letter.');
  const balance = money(account.balance, account.currency).customDisplay;
  return { id, title: 'Balance certificate', lines: { ...lines, Balance: balance, ...issued } };
}

/** Letters about an account, with the bank's stamp. They need no second factor. */
export const letterRoutes = Router()
  .post(letters, (request, response) => {
    const letter = write(request);
    lettersOf(customer(request)).push(letter);
    response.json({ ...request.body, id: letter.id, state: 'SUCCESS' });
  })
  .get([`${letters}/:id/downloadPDF`, `${letters}/:id/pdf`], (request, response) => {
    const { id, title, lines } =
      lettersOf(customer(request)).find((letter) => letter.id === request.params['id']) ?? notFound();
    sendPdf(response, title, { ...lines, Reference: id });
  });
