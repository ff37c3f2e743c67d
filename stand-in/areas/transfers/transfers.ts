/*
 * Carries out transfers to beneficiaries, instant payments and transfers between a customer's own
 * accounts as two-phase resources. Their handlers pass nothing to each other but the record, from
 * which each works out recipient and accounts again. debit describes the outgoing booking; commit
 * books the incoming side if the money stays within the bank, then calls recordTransfer, which
 * uses up the limit and extends the remembered list of recent transfers.
 */
import { Router } from 'express';

import { ibanOf } from '#stand-in/areas/accounts/accounts';
import { accountOfAlias } from '#stand-in/areas/e-services/aliases';
import { dayFromToday, dayOf } from '#stand-in/bank/dates';
import { refuse } from '#stand-in/bank/errors';
import { money, valueOf } from '#stand-in/bank/money';
import { customer } from '#stand-in/bank/session';
import { rememberedFor } from '#stand-in/bank/state';
import { twoPhase, type TwoPhaseResource } from '#stand-in/bank/two-phase';
import { book } from '#stand-in/data/bookings';
import type { Person } from '#stand-in/data/people';

import { withGoldTrades } from '../gold/trades.ts';
import { bankIdOf, holderOf } from './banks.ts';
import { beneficiaryJson, refuseRecipient } from './beneficiaries.ts';
import { feeOf, INSTANT_LIMIT } from './fees.ts';
import { checkLimit, useLimit } from './limits.ts';
import {
  activeBeneficiary,
  amountIn,
  type Asked,
  currencyOf,
  nextReference,
  ownAccountsOf,
  paymentReceipt,
  refuseSameAccount,
  sourceOf,
} from './payments.ts';
import { convert } from './rates.ts';
import { instantRecipients, p2pContacts, type SavedBeneficiary } from './samples.ts';

/** Newest first. */
const recentOf = rememberedFor((owner: Person): Asked[] =>
  (owner.sample === 'amal_01' ? [1000, 875.25, 350] : []).map((value, transferIndex) => ({
    transferIndex,
    transferAmount: money(value),
    transferType: ['LOCAL', 'INTERNATIONAL', 'BANK'][transferIndex],
    transferDate: dayFromToday(-1 - transferIndex),
  })),
);

/** Uses up the limit, extends the recent transfers, and answers the reference. */
export function recordTransfer(owner: Person, type: string, record: Asked): Asked {
  // Comes first because an unknown type or currency is refused here, before the list or the
  // counter of references has changed.
  useLimit(owner, type, amountIn('SAR', record));
  const recent = recentOf(owner);
  // The length is read before the entry is added: after indexes 0 to 2 the new one gets 3,
  // although it stands first in the list.
  recent.unshift({
    transferIndex: recent.length,
    transferAmount: record['amount'],
    transferType: type,
    transferDate: dayOf(new Date()),
  });
  return { journalId: nextReference() };
}

/** A saved beneficiary or, for an instant payment, whoever has that alias or IBAN. */
function recipientOf(owner: Person, record: Asked): SavedBeneficiary {
  const { aliasReference, bankId, iban = '', id, type } = Object(record['beneficiary']);
  if (id) {
    const saved = activeBeneficiary(owner, record);
    // A LOCAL beneficiary paid instantly is answered as a copy with the type IPS, which brings the
    // lower fee; changing the saved entry itself would make it IPS for good. Other types stay as
    // saved, whatever the request says.
    return type === 'IPS' && saved.type === 'LOCAL' ? { ...saved, type } : saved;
  }
  const aliased = aliasReference && accountOfAlias(aliasReference);
  const ownIban = aliased ? ibanOf(aliased.number) : iban;
  // An alias that isn't registered here gives no holder, even if the record has an IBAN as well,
  // so the search goes on by alias among the customers of other banks.
  const holder = aliasReference && !aliased ? undefined : holderOf(String(ownIban));
  // People at this bank come first. Elsewhere an alias counts just together with the right bankId,
  // while an IBAN is enough by itself.
  const found = holder
    ? { name: holder.person.fullName, iban: ownIban }
    : instantRecipients.find((one) =>
        aliasReference ? one.aliases.includes(aliasReference) && bankIdOf(one.iban) === bankId : one.iban === iban,
      );
  // The id 0 marks a recipient who isn't saved; debit then leaves the beneficiary of the booking
  // null.
  return found
    ? { id: 0, type: 'IPS', name: found.name, number: found.iban, bankId: bankIdOf(found.iban) }
    : refuseRecipient();
}

/**
 * Serves both create and debit, so the total shown to the customer and the value debited come from
 * the same calculation.
 */
function priced(owner: Person, record: Asked) {
  const recipient = recipientOf(owner, record);
  const account = sourceOf(owner, record, recipient.currency);
  // The recipient's number can turn out to be that of the paying account, which shows only once
  // both are known.
  if (holderOf(recipient.number)?.account === account) refuseSameAccount();
  const fee = feeOf(recipient.type);
  // Amount and fee may be in different currencies, so each is converted to that of the account
  // before they are added. From a SAR account, 1,000 SAR to a LOCAL beneficiary total 1,005.75.
  const total = amountIn(account.currency, record) + convert(fee.feeAmount.value, 'SAR', account.currency);
  return { recipient, account, fee, totalAmount: money(total, account.currency) };
}

const sentAmount = (record: Asked) => money(valueOf(record['amount']), currencyOf(record));
/** Marks the bookings that can be called back. */
const promoCodes: Readonly<Record<string, string>> = { LOCAL: 'JM', INTERNATIONAL: 'SF' };
const resource = '/private/v1/transfers';

export const transferRoutes = Router()
  .get(`${resource}/recent/search`, (request, response) => void response.json(recentOf(customer(request))))
  .post(`${resource}/p2p/p2pContactByPhone`, (request, response) => {
    const phone = String(request.body?.phone);
    // A number in the table with false is a valid answer, and just an unlisted one is refused;
    // with || in place of ?? both would be.
    response.json({ phone, active: !!accountOfAlias(phone) || (p2pContacts[phone] ?? refuseRecipient()) });
  });

twoPhase(transferRoutes, resource, {
  create(owner, record, request) {
    const { recipient, fee, totalAmount } = priced(owner, record);
    // Checked after recipientOf has settled the type, as a saved LOCAL beneficiary may have become
    // IPS. Exactly 20,000 is accepted.
    if (recipient.type === 'IPS' && (currencyOf(record) !== 'SAR' || valueOf(record['amount']) > INSTANT_LIMIT)) {
      refuse('NOT_INSTANT', [
        'Instant payments are in riyals, up to 20,000.',
        'التحويل الفوري بالريال فقط، وبحد أقصى 20,000.',
      ]);
    }
    // Fields from beneficiaryJson win over those of the request. The rest is kept because later
    // steps look up the recipient from this object again.
    const beneficiary = { ...Object(record['beneficiary']), ...beneficiaryJson(request, recipient) };
    return { ...fee, amount: sentAmount(record), beneficiary, totalAmount, valueDate: dayOf(new Date()) };
  },
  check: (owner, record) => checkLimit(owner, recipientOf(owner, record).type, amountIn('SAR', record)),
  // Holds for at most 100 riyals, measured after conversion, to a recipient of type BANK or FLEET.
  ready: (owner, record) =>
    ['BANK', 'FLEET'].includes(recipientOf(owner, record).type) && amountIn('SAR', record) <= 100,
  debit(owner, record) {
    const { account, recipient, totalAmount } = priced(owner, record);
    const { id, name, nickName, type } = recipient;
    // The value includes the fee. A promoCode goes to LOCAL and INTERNATIONAL alone, so an instant
    // payment can't be called back. A saved beneficiary paid instantly is still noted as LOCAL,
    // the type under which it is saved.
    return {
      account,
      value: totalAmount.value,
      currency: account.currency,
      text: nickName ?? name,
      type: 'TRANSFER',
      promoCode: promoCodes[type] ?? null,
      beneficiary: id ? { id: String(id), type: type === 'IPS' ? 'LOCAL' : type } : null,
      note: (record['instruction1'] as string | undefined) ?? null,
    };
  },
  commit(owner, record) {
    const { number, type } = recipientOf(owner, record);
    // A foreign number isn't looked up, so it can't be mistaken for an account here that has the
    // same digits.
    const target = type === 'INTERNATIONAL' ? undefined : holderOf(number)?.account;
    // The recipient gets the amount without the fee, in the currency of the receiving account. For
    // a number held elsewhere there is nothing to book.
    if (target) book(target, { value: amountIn(target.currency, record), text: owner.fullName, type: 'TRANSFER' });
    return recordTransfer(owner, type, record);
  },
  receipt: (record) => paymentReceipt(['Transfer', 'تحويل'], record),
});

const ownTransfers: TwoPhaseResource = {
  create(owner, record) {
    const { from, to } = ownAccountsOf(owner, record);
    const convertedAmount = money(amountIn(to.currency, record), to.currency);
    // Own transfers cost no fee, so the total is just the amount in the currency of the paying
    // account. The converted amount is given when the two currencies differ.
    return {
      amount: sentAmount(record),
      totalAmount: money(amountIn(from.currency, record), from.currency),
      crossCurrencyDeal: from.currency === to.currency ? null : { convertedAmount },
    };
  },
  check: (owner, record) => checkLimit(owner, 'OWN', amountIn('SAR', record)),
  ready: (_owner, { amount }) => valueOf(amount) < 50_000,
  debit(owner, record) {
    const { from, to } = ownAccountsOf(owner, record);
    const note = (record['narration'] as string | undefined) ?? null;
    return {
      account: from,
      value: amountIn(from.currency, record),
      currency: from.currency,
      text: to.nickName,
      type: 'TRANSFER',
      note,
    };
  },
  commit(owner, record) {
    const { from, to } = ownAccountsOf(owner, record);
    // Both sides are converted from the amount in the record, not from each other: 100 USD from a
    // SAR account to a USD account debit 375 and credit 100.
    book(to, { value: amountIn(to.currency, record), text: from.nickName, type: 'TRANSFER' });
    return recordTransfer(owner, 'OWN', record);
  },
  receipt: (record) => paymentReceipt(['Transfer between your accounts', 'تحويل بين حساباتك'], record),
};

twoPhase(transferRoutes, '/private/v1/owntransfers', withGoldTrades(ownTransfers));
