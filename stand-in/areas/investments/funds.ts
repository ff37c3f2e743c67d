/*
 * Serves the customer's fund accounts and the funds in them, and moves money from a bank account
 * into one of their cash accounts. Reading and depositing work on the objects that investmentsOf
 * holds for the customer, so a committed deposit shows up in the next balance. The deposit steps
 * use depositOf to find both accounts and convert the value. A record without an amount serves as
 * a rate quote and can't be committed.
 */
import { Router } from 'express';

import { dayOf } from '#stand-in/bank/dates';
import { notFound, refuse } from '#stand-in/bank/errors';
import { inLanguageOf } from '#stand-in/bank/language';
import { activeAccount, type Money, money, valueOf } from '#stand-in/bank/money';
import { customer } from '#stand-in/bank/session';
import { counter } from '#stand-in/bank/state';
import { twoPhase } from '#stand-in/bank/two-phase';
import { words } from '#stand-in/bank/words';
import type { Person } from '#stand-in/data/people';

import { dealOf, refuseOldQuote } from '../gold/price.ts';
import { checkLimit, useLimit } from '../transfers/limits.ts';
import { convert } from '../transfers/rates.ts';
import { type FundAccount, investmentsOf } from './samples.ts';

const nextNumber = counter(552_300);

/** Cash and funds together. */
const worthOf = ({ cashAccounts, funds }: FundAccount, target: string) =>
  [
    ...cashAccounts.map(({ balance, currency }) => convert(balance, currency, target)),
    ...funds.map(({ currency, unitPrice, units }) => convert(units * unitPrice, currency, target)),
  ].reduce((sum, value) => sum + value, 0);

export const fundRoutes = Router()
  .get('/private/v1/fruvias/investments_accounts', (request, response) => {
    // worthOf starts its sum at zero, so an account without cash accounts or funds still gets a
    // balance. Account 22 in the samples holds 500 in cash and 950 units at 31.40, which makes
    // 30,330 SAR.
    response.json(
      investmentsOf(customer(request)).fundAccounts.map((account) => ({
        id: account.id,
        nickName: inLanguageOf(request, account.nickName),
        number: `6000160000${account.id}`,
        status: 'ACTIVE',
        balance: money(worthOf(account, account.currency), account.currency),
        balanceUsd: money(worthOf(account, 'USD'), 'USD'),
        cashAccounts: account.cashAccounts.map(({ balance, currency, id, nickName, number }) => ({
          id,
          number,
          nickName: inLanguageOf(request, nickName),
          balance: money(balance, currency),
          status: 'ACTIVE',
        })),
      })),
    );
  })
  .get('/private/v1/fruvias/funds_balance_profile/:id', (request, response) => {
    // Route parameters are strings, so the numeric id is turned into one before comparing.
    const { funds } =
      investmentsOf(customer(request)).fundAccounts.find(({ id }) => String(id) === request.params.id) ?? notFound();
    response.json(
      funds.map(({ currency, name, unitPrice, ...fund }) => ({
        ...fund,
        name: inLanguageOf(request, name),
        currency: { currency },
        unitPrice: money(unitPrice, currency),
        balance: money(fund.units * unitPrice, currency),
      })),
    );
  });

/**
 * Each step that needs the figures works them out from the record again. value stays in the paying
 * account's currency, riyals is for the limit and credited is for the cash account.
 */
function depositOf(owner: Person, { account, amount, investmentAccount }: Record<string, unknown>) {
  const cashAccounts = investmentsOf(owner).fundAccounts.flatMap((fundAccount) => fundAccount.cashAccounts);
  // Object() turns a missing investmentAccount into an empty object, so it ends in this refusal
  // rather than a TypeError.
  const cash =
    cashAccounts.find(({ number }) => number === Object(investmentAccount).number) ??
    refuse('UNKNOWN_ACCOUNT', ['Choose one of your cash accounts.', 'اختر أحد حساباتك النقدية.']);
  const from = activeAccount(owner, account);
  const value = valueOf(amount);
  return {
    cash,
    from,
    value,
    riyals: convert(value, from.currency, 'SAR'),
    credited: convert(value, from.currency, cash.currency),
  };
}

/** What one unit is worth, to six decimals. */
function rateOf(from: string, to: string): Money {
  // If 10,000 units convert to 2,666.67, one unit is worth 0.266667. Converting a single unit
  // would lose those digits wherever convert rounds.
  const value = Number((convert(10_000, from, to) / 10_000).toFixed(6));
  // These fields follow the spread so that the six-decimal rate replaces what money put there.
  return { ...money(value, to), value, display: String(value), decimals: 6 };
}

// A transfer without an amount only quotes the rate.
twoPhase(fundRoutes, '/private/v1/capitaltransfers', {
  create(owner, record) {
    const { cash, credited, from, value } = depositOf(owner, record);
    const converted = record['amount'] ? money(credited, cash.currency) : null;
    return {
      crossCurrencyDeal:
        from.currency === cash.currency
          ? null
          : dealOf(money(1, from.currency), rateOf(from.currency, cash.currency), converted),
      fee: '0',
      totalAmount: record['amount'] ? money(value, from.currency) : null,
    };
  },
  check(owner, record) {
    refuseOldQuote(record, ['Start your deposit again to get a new one.', 'ابدأ الإيداع من جديد للحصول على سعر جديد.']);
    // The limit counts riyals whatever the paying account's currency is, and a bare quote is not
    // measured against it.
    if (record['amount']) checkLimit(owner, 'OWN', depositOf(owner, record).riyals);
  },
  debit(owner, record) {
    if (!record['amount']) return undefined;
    const { from, value } = depositOf(owner, record);
    return {
      account: from,
      value,
      currency: Object(record['amount']).currency,
      text: ['Fund account deposit', 'إيداع في حساب الصناديق'],
      type: 'TRANSFER',
    };
  },
  commit(owner, record) {
    // The refusal comes first, so committing a bare quote changes neither the cash balance nor the
    // limit here.
    if (!record['amount']) refuse('AMOUNT', ['Enter an amount above zero.', 'أدخل مبلغاً أكبر من صفر.']);
    const { cash, credited, riyals } = depositOf(owner, record);
    // Relies on depositOf returning the stored cash account itself: this addition is what the
    // account list shows afterwards.
    cash.balance += credited;
    useLimit(owner, 'OWN', riyals);
    return { journalId: `FD${nextNumber()}` };
  },
  // Between accounts in the same currency crossCurrencyDeal is null, and Object() then leaves the
  // added amount undefined instead of throwing.
  receipt: ({ account, crossCurrencyDeal, investmentAccount, journalId, timestamp, totalAmount }) => ({
    title: ['Fund account deposit', 'إيداع في حساب الصناديق'],
    lines: [
      [words.date, dayOf(new Date(String(timestamp)))],
      [words.from, Object(account).number],
      [words.to, Object(investmentAccount).number],
      [words.amount, totalAmount],
      [['Amount added', 'المبلغ المودع'], Object(crossCurrencyDeal).convertedAmount],
      [words.reference, journalId],
    ],
  }),
});
