/*
 * Links aliases such as a mobile number or email address to accounts, so that a payment can find
 * its account by alias. Each customer has a remembered list, which the inquiry routes read and the
 * manage action changes. Looking up an alias searches the lists of all people, which is how the
 * check notices that somebody else holds it. The check goes through the whole request before
 * commit changes anything.
 */
import { Router } from 'express';

import { accountJson, ibanOf } from '#stand-in/areas/accounts/accounts';
import { dayOf } from '#stand-in/bank/dates';
import { refuse } from '#stand-in/bank/errors';
import { inLanguageOf } from '#stand-in/bank/language';
import { customer } from '#stand-in/bank/session';
import { rememberedFor } from '#stand-in/bank/state';
import { twoPhase } from '#stand-in/bank/two-phase';
import { accountsOf, type BankAccount } from '#stand-in/data/accounts';
import { people, type Person } from '#stand-in/data/people';

/**
 * The account is the object from accountsOf, and the code compares it by identity, so a copy would
 * never match.
 */
interface Alias {
  aliasId: number;
  aliasType: string;
  aliasValue: string;
  creationDate: string;
  account: BankAccount;
}

/**
 * REG links an alias and DES removes it.
 */
type Change = Pick<Alias, 'aliasId' | 'aliasType' | 'aliasValue'> & { action: string };

/**
 * The first value is a position in the customer's account list, not an account id.
 */
const amalsAliases = [
  [0, 'NATID', '1000000016'],
  [0, 'MOBILE', '966500000123'],
  [0, 'EMAIL', 'amal@example.com'],
  [1, 'EMAIL', 'amal.home@example.com'],
  [4, 'MOBILE', '966500000124'],
] as const;

/**
 * Ids start at 1 and follow the order above. Other customers begin with an empty list.
 */
const aliasesOf = rememberedFor((owner: Person): Alias[] =>
  (owner.sample === 'amal_01' ? amalsAliases : []).map(([place, aliasType, aliasValue], index) => ({
    aliasId: index + 1,
    aliasType,
    aliasValue,
    creationDate: '2025-03-02',
    account: accountsOf(owner)[place],
  })),
);

/** The account that an instant payment to this alias reaches. */
export const accountOfAlias = (value: string): BankAccount | undefined =>
  people()
    .flatMap(aliasesOf)
    .find(({ aliasValue }) => aliasValue === value)?.account;

const accountWith = (owner: Person, iban: unknown): BankAccount =>
  accountsOf(owner).find(({ number }) => ibanOf(number) === iban) ??
  refuse('UNKNOWN_ACCOUNT', ['Choose one of your accounts.', 'اختر أحد حساباتك.']);

/**
 * A missing list counts as empty, which the check refuses. The cast tests nothing at run time.
 */
const changesOf = (record: Record<string, unknown>) => (record['proxyAlias'] ?? []) as Change[];
const resource = '/private/v1/ips/proxy';

export const aliasRoutes = Router()
  .get(`${resource}/inquiry/accounts`, (request, response) => {
    const aliases = aliasesOf(customer(request));
    // Groups the aliases by account. The account object is taken out of each alias and replaced by
    // its IBAN, id and name; accounts without aliases are dropped at the end.
    const wrappers = accountsOf(customer(request)).map((own) => ({
      proxyAccountAliases: aliases
        .filter(({ account }) => account === own)
        .map(({ account, ...alias }) => ({
          ...alias,
          iban: ibanOf(account.number),
          index: account.id,
          shortName: inLanguageOf(request, account.nickName),
        })),
    }));
    response.json(wrappers.filter(({ proxyAccountAliases }) => proxyAccountAliases.length > 0));
  })
  .get(`${resource}/inquiry/customer/data`, (request, response) => {
    // The last name is the last word of the full name.
    const { email, firstName, fullName, id, mobile } = customer(request);
    response.json({
      email,
      firstName,
      fullNameEng: fullName,
      idNumber: id,
      lastName: fullName.split(' ').at(-1),
      mobile,
    });
  })
  .get(`${resource}/inquiry/sar/accounts`, (request, response) => {
    const accounts = accountsOf(customer(request)).filter(
      ({ currency, status }) => currency === 'SAR' && status === 'ACTIVE',
    );
    response.json(accounts.map((account) => accountJson(request, account)));
  });

twoPhase(aliasRoutes, `${resource}/manage`, {
  check(owner, record) {
    const account = accountWith(owner, record['iban']);
    if (!changesOf(record).length) refuse('NO_ALIAS', ['Choose at least one alias.', 'حدد معرّفاً واحداً على الأقل.']);
    // Customer data may be left out only when actionOtpOut is OTP_OUT.
    if (!record['customerData'] && record['actionOtpOut'] !== 'OTP_OUT')
      refuse('NO_CUSTOMER', 'The customer data is missing.');
    for (const { action, aliasValue } of changesOf(record)) {
      const holder = accountOfAlias(aliasValue);
      // An alias can be removed only from the account that holds it, so an unregistered one is
      // refused too.
      if (action === 'DES' && holder !== account)
        refuse('UNKNOWN_ALIAS', ["This alias isn't registered.", 'هذا المعرّف غير مسجّل.']);
      // Registering passes if the alias is free or already on this account. Another account of the
      // same customer counts as taken.
      if (holder && holder !== account)
        refuse('ALIAS_TAKEN', ['This alias is already linked to another account.', 'هذا المعرّف مرتبط بحساب آخر.']);
    }
  },
  ready: (owner) => owner.skipMfa,
  commit(owner, record) {
    const account = accountWith(owner, record['iban']);
    const aliases = aliasesOf(owner);
    for (const { action, aliasType, aliasValue } of changesOf(record)) {
      // Worked out before the old alias goes, so replacing the one with id 5, the highest, gives 6
      // and not 5 again.
      const aliasId = Math.max(0, ...aliases.map((alias) => alias.aliasId)) + 1;
      // An account keeps one alias of each type: registering a new EMAIL replaces the old one,
      // while DES only removes it.
      const old = aliases.findIndex((alias) => alias.account === account && alias.aliasType === aliasType);
      if (old >= 0) aliases.splice(old, 1);
      if (action === 'REG') aliases.push({ aliasId, aliasType, aliasValue, creationDate: dayOf(new Date()), account });
    }
  },
});
