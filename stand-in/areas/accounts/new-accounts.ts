import { Router } from 'express';

import { refuse } from '#stand-in/bank/errors';
import { twoPhase } from '#stand-in/bank/two-phase';
import { words } from '#stand-in/bank/words';
import { accountsOf, GOLD, openAccount } from '#stand-in/data/accounts';
import type { Person } from '#stand-in/data/people';
import { type CodeRow, currenciesForOpening, goldPurposes, openingPurposes } from '#stand-in/data/reference-lists';

import { ibanOf } from './accounts.ts';

const resource = '/private/v1/newAccounts';
const has = (list: readonly CodeRow[], code: unknown) => list.some(([key]) => key === code);

export const newAccountRoutes = Router().get(`${resource}/check`, (_request, response) => void response.json({}));

twoPhase(newAccountRoutes, resource, {
  create(owner, { currency, linkedAccountId, reason }) {
    if (!has(currenciesForOpening, currency)) refuse('CURRENCY', 'There are no accounts in this currency.');
    if (!has(currency === GOLD ? goldPurposes : openingPurposes, reason)) refuse('REASON', 'A purpose is missing.');
    if (currency === GOLD) checkGold(owner, linkedAccountId);
  },
  commit(owner, { currency, linkedAccountId }) {
    const isGold = currency === GOLD;
    const { number } = openAccount(owner, {
      nickName: isGold ? ['Gold account', 'حساب الذهب'] : [`New account, ${currency}`, `حساب جديد، ${currency}`],
      currency: String(currency),
      linkedAccountId: isGold ? Number(linkedAccountId) : null,
    });
    return { newAccountNumber: number, newAccountIBAN: ibanOf(number) };
  },
  receipt: ({ currency, linkedAccountNumber, newAccountIBAN, newAccountNumber }) => ({
    title: ['New account', 'حساب جديد'],
    lines: [
      [words.account, newAccountNumber],
      [words.iban, newAccountIBAN],
      [words.currency, currency],
      [['Linked account', 'الحساب المرتبط'], linkedAccountNumber],
    ],
  }),
});

/** A citizen may have one gold account, paid from an account in riyals. */
function checkGold(owner: Person, linkedAccountId: unknown): void {
  const accounts = accountsOf(owner);
  const linked = accounts.find(({ id }) => id === linkedAccountId);
  if (!owner.id.startsWith('1')) refuse('GOLD', ['Gold accounts are for citizens.', 'حسابات الذهب للمواطنين.']);
  if (accounts.some(({ currency, status }) => currency === GOLD && status === 'ACTIVE')) {
    refuse('GOLD', ['You already have a gold account.', 'لديك حساب ذهب بالفعل.']);
  }
  if (linked?.currency !== 'SAR' || linked.status !== 'ACTIVE') {
    refuse('GOLD', [
      'Please link the gold account to an active account in riyals.',
      'اربط حساب الذهب بحساب نشط بالريال.',
    ]);
  }
}
