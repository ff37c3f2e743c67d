/*
 * Holds the checks and conversions that the kinds of payment share. A request comes as a loose
 * record; the helpers read its amount, find the accounts and the beneficiary for the owner, and
 * refuse at the first broken rule, so a caller that gets a result can go on without checking
 * again. paymentReceipt turns the record into the lines of a PDF.
 */
import { dayOf } from '#stand-in/bank/dates';
import { refuse } from '#stand-in/bank/errors';
import type { Wording } from '#stand-in/bank/language';
import { activeAccount, valueOf } from '#stand-in/bank/money';
import type { PdfContent } from '#stand-in/bank/pdf';
import { counter } from '#stand-in/bank/state';
import { words } from '#stand-in/bank/words';
import type { BankAccount } from '#stand-in/data/accounts';
import type { Person } from '#stand-in/data/people';

import { isActive, savedBeneficiary } from './beneficiaries.ts';
import { convert } from './rates.ts';
import type { SavedBeneficiary } from './samples.ts';

// What transfers, donations and standing orders have in common.

export type Asked = Record<string, unknown>;

/**
 * One counter serves transfers, donations and standing orders, so their references don't collide.
 */
const nextNumber = counter(204_150);
export const nextReference = (): string => `TR${nextNumber()}`;

/**
 * Without an amount this gives the text "undefined", which sourceOf and convert refuse as a
 * currency.
 */
export const currencyOf = ({ amount }: Asked): string => String(Object(amount).currency);

/** The amount of a request in another currency. */
export const amountIn = (currency: string, record: Asked): number =>
  convert(valueOf(record['amount']), currencyOf(record), currency);

/** The account to debit. The amount must be above zero, and in its currency or in the recipient's. */
export function sourceOf(owner: Person, record: Asked, recipientsCurrency = 'SAR'): BankAccount {
  const account = activeAccount(owner, record['accountFrom']);
  // Written as "not above zero" because NaN fails every comparison: a test for <= 0 would let it
  // pass.
  if (!(valueOf(record['amount']) > 0)) refuse('AMOUNT', ['Enter an amount above zero.', 'أدخل مبلغاً أكبر من صفر.']);
  // From a SAR account to a EUR beneficiary, SAR and EUR pass and USD is refused.
  if (![account.currency, recipientsCurrency].includes(currencyOf(record))) {
    refuse('CURRENCY', [
      "Send this in your account's currency or in the beneficiary's.",
      'حوّل بعملة حسابك أو بعملة حساب المستفيد.',
    ]);
  }
  return account;
}

export const refuseSameAccount = (): never =>
  refuse('SAME_ACCOUNT', ['Choose two different accounts.', 'اختر حسابين مختلفين.']);

export function ownAccountsOf(owner: Person, record: Asked): { from: BankAccount; to: BankAccount } {
  const to = activeAccount(owner, record['accountTo']);
  // The receiving account has to be found first, since its currency is one of the two that
  // sourceOf accepts.
  const from = sourceOf(owner, record, to.currency);
  // Compares the objects themselves, so it relies on activeAccount giving the same object for the
  // same account.
  if (from === to) refuseSameAccount();
  return { from, to };
}

export function activeBeneficiary(owner: Person, { beneficiary }: Asked): SavedBeneficiary {
  const saved = savedBeneficiary(owner, Object(beneficiary).id);
  if (!isActive(saved)) refuse('BENEFICIARY_INACTIVE', ['Activate this beneficiary first.', 'فعّل هذا المستفيد أولاً.']);
  return saved;
}

export function paymentReceipt(title: Wording, record: Asked): PdfContent {
  // One layout serves each kind of payment: the recipient is the beneficiary if there is one, else
  // the charity, else the own account. Fields that the record lacks leave their line with an
  // undefined value.
  const { accountFrom, accountTo, beneficiary, donationBeneficiary: charity } = Object(record);
  return {
    title,
    lines: [
      [words.date, dayOf(new Date(String(record['timestamp'])))],
      [words.from, accountFrom?.number],
      [words.to, beneficiary?.name ?? charity?.charityName ?? accountTo?.nickName],
      [words.account, beneficiary?.account?.number ?? charity?.accountNumber ?? accountTo?.number],
      [['Purpose', 'الغرض'], record['purposeDescription']],
      [['First payment', 'الدفعة الأولى'], record['startDate']],
      [['Last payment', 'الدفعة الأخيرة'], record['endDate']],
      [words.amount, record['amount']],
      [words.fee, record['feeAmount']],
      [words.total, record['totalAmount']],
      [words.reference, record['journalId']],
    ],
  };
}
