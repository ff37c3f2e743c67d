import { randomUUID } from 'node:crypto';

import { type Request, Router } from 'express';

import { dayOf } from '#stand-in/bank/dates';
import { notFound, refuse } from '#stand-in/bank/errors';
import type { Wording } from '#stand-in/bank/language';
import { money } from '#stand-in/bank/money';
import { type PdfContent, type PdfLine, sendPdf } from '#stand-in/bank/pdf';
import { customer } from '#stand-in/bank/session';
import { rememberedFor } from '#stand-in/bank/state';
import { words } from '#stand-in/bank/words';
import { nameOf } from '#stand-in/data/people';

import { accountJson, accountOf } from './accounts.ts';

interface Letter extends PdfContent {
  id: string;
}

const CONFIRMATION: Wording = [
  'Orla bank confirms that the details above were correct on the day of issue. This letter was issued at the request of the customer.',
  'يؤكد بنك أورلا صحة البيانات أعلاه في تاريخ الإصدار. صدر هذا الخطاب بناءً على طلب العميل.',
];

const letters = '/private/v1/eStatementStamp';
const lettersOf = rememberedFor((): Letter[] => []);

/** What the letter says is what was true when it was ordered. */
function write(request: Request): Letter {
  const { accountIndex, typeLetter } = request.body;
  const account = accountOf(request, accountIndex);
  const { number, iban } = accountJson(request, account);
  const id = randomUUID();
  const linesWith = (fact: PdfLine): PdfLine[] => [
    [words.customer, nameOf(customer(request))],
    [words.iban, iban],
    fact,
    [words.issued, dayOf(new Date())],
    [words.reference, id],
  ];
  const paragraphs = [CONFIRMATION];
  if (typeLetter === 'IBAN')
    return { id, title: ['IBAN letter', 'خطاب الآيبان'], lines: linesWith([words.account, number]), paragraphs };
  if (typeLetter !== 'BALANCE') refuse('LETTER', 'There is no such letter.');
  const lines = linesWith([words.balance, money(account.balance, account.currency)]);
  return { id, title: ['Balance certificate', 'شهادة رصيد'], lines, paragraphs };
}

/** Letters about an account, with the bank's stamp. They need no second factor. */
export const letterRoutes = Router()
  .post(letters, (request, response) => {
    const letter = write(request);
    lettersOf(customer(request)).push(letter);
    response.json({ ...request.body, id: letter.id, state: 'SUCCESS' });
  })
  .get([`${letters}/:id/downloadPDF`, `${letters}/:id/pdf`], (request, response) => {
    sendPdf(response, lettersOf(customer(request)).find(({ id }) => id === request.params['id']) ?? notFound());
  });
