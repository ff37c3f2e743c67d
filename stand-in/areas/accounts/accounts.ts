import { type Request, Router } from 'express';

import { notFound, refuse } from '#stand-in/bank/errors';
import { inLanguageOf } from '#stand-in/bank/language';
import { money } from '#stand-in/bank/money';
import { sendPdf } from '#stand-in/bank/pdf';
import { customer } from '#stand-in/bank/session';
import { words } from '#stand-in/bank/words';
import { accountsOf, type BankAccount, GOLD } from '#stand-in/data/accounts';
import { nameOf } from '#stand-in/data/people';

/** The customer's account that a request names. */
export function accountOf(request: Request, id: unknown = request.params['id']): BankAccount {
  return accountsOf(customer(request)).find((account) => String(account.id) === String(id)) ?? notFound();
}

/** An account as the bank's API writes it. */
export function accountJson(request: Request, account: BankAccount) {
  const { id, number, balance, currency, status, primary, hidden, hideBalance, linkedAccountId } = account;
  const iban = ibanOf(number);
  const isGold = currency === GOLD;
  return {
    id,
    number,
    nickName: inLanguageOf(request, account.nickName),
    iban,
    formatedIban: iban.replace(/(.{4})(?=.)/g, '$1 '),
    balance: money(balance, currency),
    currency: { currency },
    type: { category: isGold ? 'GOLD_ACCOUNT' : 'CURRENT_ACCOUNT' },
    status,
    statusDescription: status === 'ACTIVE' ? 'Active' : 'Inactive',
    primary,
    hidden,
    hideBalance,
    linkedAccountId,
    linkedAccountNumber: accountsOf(customer(request)).find((linked) => linked.id === linkedAccountId)?.number,
    allowtransaction: status === 'ACTIVE' && !isGold,
    locked: false,
  };
}

const list = (request: Request) =>
  accountsOf(customer(request))
    .filter(({ hidden }) => !hidden || request.query['getHidden'] === 'true')
    .map((account) => accountJson(request, account));

const resource = '/private/v1/accounts';

export const accountRoutes = Router()
  .get(['/private/v1/accountsAll', resource], (request, response) => void response.json(list(request)))
  .patch(`${resource}/update_account_nickname`, (request, response) => {
    const name = String(request.body?.newNickname ?? '').trim();
    if (!name) refuse('NAME_MISSING', 'An account needs a name.');
    accountOf(request, request.body?.id).nickName = name;
    response.json({});
  })
  .get(`${resource}/:id`, (request, response) => {
    const account = accountOf(request);
    response.json({
      ...accountJson(request, account),
      accountCreatedDate: '2021-03-14',
      branchName: inLanguageOf(request, ['Olaya branch', 'فرع العليا']),
      heldFunds: money(0, account.currency),
      overdraftLimits: money(0, account.currency),
      owner: nameOf(customer(request)),
    });
  })
  .get(`${resource}/:id/pdf`, (request, response) => {
    const { number, balance, currency } = accountOf(request);
    sendPdf(response, {
      title: ['Account details', 'تفاصيل الحساب'],
      lines: [
        [words.customer, nameOf(customer(request))],
        [words.account, number],
        [words.iban, ibanOf(number)],
        [words.balance, money(balance, currency)],
      ],
    });
  })
  .patch(`${resource}/:id/update_visibility_balance`, (request, response) => {
    accountOf(request).hideBalance = request.body?.hidden === true;
    response.json({});
  });

/** With the check digits that every bank works out the same way. */
export function ibanOf(number: string, bankCode = '80'): string {
  const account = `${bankCode}${number.padStart(18, '0')}`;
  const check = 98n - (BigInt(`${account}281000`) % 97n); // S is 28, A is 10
  return `SA${String(check).padStart(2, '0')}${account}`;
}
