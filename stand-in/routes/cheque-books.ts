/*
 * Lets a customer order cheque books in two steps that `twoPhase` runs: `create` checks the order,
 * `commit` gives it a reference, and `receipt` turns the result into titled lines. The three lists
 * under the same path offer the branches, types and reissue choices in the language of the
 * request.
 */
import { randomUUID } from 'node:crypto';

import { type Request, Router } from 'express';

import { refuse } from '../bank/errors.ts';
import { inLanguageOf, type Wording } from '../bank/language.ts';
import { twoPhase } from '../bank/two-phase.ts';
import { GOLD } from '../data/accounts.ts';
import { accountOf } from './accounts.ts';

/**
 * Both the list on offer and the check in `create` read this table, so a branch added here can be
 * chosen and ordered from at once.
 */
const branches: Record<string, Wording> = {
  '1001': ['Riyadh, Olaya', 'الرياض، العليا'],
  '1004': ['Riyadh, Al Malaz', 'الرياض، الملز'],
  '1012': ['Riyadh, Al Nakheel', 'الرياض، النخيل'],
  '2001': ['Jeddah, Tahlia Street', 'جدة، شارع التحلية'],
  '2006': ['Jeddah, Al Salamah', 'جدة، السلامة'],
  '2101': ['Makkah, Al Aziziyah', 'مكة المكرمة، العزيزية'],
  '2201': ['Madinah, Quba', 'المدينة المنورة، قباء'],
  '3001': ['Dammam, Al Faisaliyah', 'الدمام، الفيصلية'],
  '3005': ['Khobar, Corniche', 'الخبر، الكورنيش'],
  '4001': ['Abha, Al Mansak', 'أبها، المنسك'],
  '5001': ['Tabuk, Al Wurud', 'تبوك، الورود'],
};
const types: Record<string, Wording> = {
  P: ['Personal', 'شخصي'],
  C: ['Crossed, for deposit only', 'مسطّر، للإيداع فقط'],
};
const reissues: Record<string, Wording> = {
  N: ['No', 'لا'],
  Y: ['When few cheques are left', 'عند قرب نفاد الشيكات'],
};

const chequeBooks = '/private/v1/chequebooks';
const list = (request: Request, table: Record<string, Wording>) =>
  Object.entries(table).map(([key, text]) => ({ key, description: inLanguageOf(request, text) }));

export const chequeBookRoutes = Router()
  .get(`${chequeBooks}/branches`, (request, response) => void response.json(list(request, branches)))
  .get(`${chequeBooks}/types`, (request, response) => void response.json(list(request, types)))
  .get(`${chequeBooks}/reissues`, (request, response) => void response.json(list(request, reissues)));

twoPhase(chequeBookRoutes, chequeBooks, {
  create(_owner, { accountCacheId, nBooks, receivingBranch }, request) {
    const account = accountOf(request, accountCacheId);
    // Gold accounts are turned down even when they are active.
    if (account.status !== 'ACTIVE' || account.currency === GOLD) {
      refuse('NO_CHEQUES', ['There are no cheques for this account.', 'لا تتوفر شيكات لهذا الحساب.']);
    }
    // `String` lets the number 2 and the text '2' both pass; 0, 4 or a missing count is refused.
    if (!['1', '2', '3'].includes(String(nBooks))) refuse('BOOKS', 'One to three books can be ordered.');
    if (!branches[String(receivingBranch)]) refuse('BRANCH', 'This branch hands out no cheque books.');
    // `receipt` reads this `accountId` again, next to the `journalId` from `commit`.
    return { accountId: account.number };
  },
  // "CB" and six random hexadecimal digits, as in CB3F09A1; nothing here checks for a repeated
  // one.
  commit: () => ({ journalId: `CB${randomUUID().slice(0, 6).toUpperCase()}` }),
  receipt: ({ accountId, journalId, nBooks, receivingBranchDescription }) => ({
    title: 'Cheque books',
    lines: { Account: accountId, Books: nBooks, Branch: receivingBranchDescription, Reference: journalId },
  }),
});
