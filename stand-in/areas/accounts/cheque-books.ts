import { randomUUID } from 'node:crypto';

import { type Request, Router } from 'express';

import { refuse } from '#stand-in/bank/errors';
import { inLanguageOf, type Wording } from '#stand-in/bank/language';
import { twoPhase } from '#stand-in/bank/two-phase';
import { words } from '#stand-in/bank/words';
import { GOLD } from '#stand-in/data/accounts';

import { accountOf } from './accounts.ts';

/** Their numbers are those that the app's own list of places has. */
const branches: Record<string, Wording> = {
  '101': ['Riyadh Main Branch', 'فرع الرياض الرئيسي'],
  '102': ['Riyadh Olaya', 'الرياض العليا'],
  '106': ['Riyadh Ar Rawdah', 'الرياض الروضة'],
  '201': ['Jeddah Main Branch', 'فرع جدة الرئيسي'],
  '204': ['Jeddah As Safa', 'جدة الصفا'],
  '211': ['Makkah Al Aziziyah', 'مكة العزيزية'],
  '301': ['Madinah Quba', 'المدينة قباء'],
  '401': ['Buraydah', 'بريدة'],
  '501': ['Dammam Main Branch', 'فرع الدمام الرئيسي'],
  '601': ['Abha', 'أبها'],
  '701': ['Tabuk', 'تبوك'],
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
    if (account.status !== 'ACTIVE' || account.currency === GOLD) {
      refuse('NO_CHEQUES', ['There are no cheques for this account.', 'لا تتوفر شيكات لهذا الحساب.']);
    }
    if (!['1', '2', '3'].includes(String(nBooks))) refuse('BOOKS', 'One to three books can be ordered.');
    if (!branches[String(receivingBranch)]) refuse('BRANCH', 'This branch hands out no cheque books.');
    return { accountId: account.number };
  },
  commit: () => ({ journalId: `CB${randomUUID().slice(0, 6).toUpperCase()}` }),
  receipt: ({ accountId, journalId, nBooks, receivingBranch }) => ({
    title: ['Cheque book order', 'طلب دفاتر شيكات'],
    lines: [
      [words.account, accountId],
      [['Cheque books', 'عدد الدفاتر'], nBooks],
      [words.branch, branches[String(receivingBranch)]],
      [words.reference, journalId],
    ],
  }),
});
