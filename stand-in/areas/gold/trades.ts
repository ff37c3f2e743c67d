/*
 * Sets the rules for buying and selling gold between a gold account and its linked account. create
 * quotes a price, check tests it against time, balance and limit, debit takes one side of the
 * trade and commit books the other. Each step works the trade out again from the record through
 * tradeOf. withGoldTrades puts these rules in front of ordinary own transfers, choosing between
 * them by the accounts' currency.
 */
import { Router } from 'express';

import { dayOf } from '#stand-in/bank/dates';
import { refuse } from '#stand-in/bank/errors';
import type { Wording } from '#stand-in/bank/language';
import { activeAccount, money, valueOf } from '#stand-in/bank/money';
import { setting } from '#stand-in/bank/settings';
import { counter } from '#stand-in/bank/state';
import type { TwoPhaseResource } from '#stand-in/bank/two-phase';
import { words } from '#stand-in/bank/words';
import { type BankAccount, GOLD } from '#stand-in/data/accounts';
import { book } from '#stand-in/data/bookings';
import type { Person } from '#stand-in/data/people';

import { checkLimit, useLimit } from '../transfers/limits.ts';
import { dealOf, nextGramPrice, refuseOldQuote } from './price.ts';

type Asked = Record<string, unknown>;

const FEE = 25;
const VAT = 3.75;

const isTrading = setting('goldTrading', true);
const nextNumber = counter(731_200);
/**
 * Trades and collections draw from the same counter, so their references don't repeat each other.
 */
export const nextGoldReference = (): string => `GD${nextNumber()}`;

/**
 * The direction follows from the paying account: gold there means a sale. worth is the price of
 * the grams without fees, taken from the quoted rate, and is what counts towards the limit. create
 * uses neither worth nor total, since it sets the quote itself.
 */
function tradeOf(owner: Person, record: Asked) {
  const [from, to] = [activeAccount(owner, record['accountFrom']), activeAccount(owner, record['accountTo'])];
  const isSale = from.currency === GOLD;
  const [gold, linked] = isSale ? [from, to] : [to, from];
  const grams = valueOf(record['amount']);
  // Holds in both directions, because the pair was first sorted into gold and linked.
  if (gold.linkedAccountId !== linked.id) {
    refuse('NOT_LINKED', ['Gold is traded through its linked account only.', 'يتم تداول الذهب عبر حسابه المرتبط فقط.']);
  }
  // Written as !(grams > 0) so that NaN is refused as well. 30 grams pass and 25 don't.
  if (Object(record['amount']).currency !== GOLD || !(grams > 0) || grams % 10 !== 0) {
    refuse('WEIGHT', ['Enter a multiple of 10 grams.', 'أدخل وزناً من مضاعفات 10 غرامات.']);
  }
  const text: Wording = isSale ? ['Gold sold', 'بيع ذهب'] : ['Gold bought', 'شراء ذهب'];
  const worth = grams * valueOf(Object(record['crossCurrencyDeal']).rateOriginAmount?.rateFinalAmount);
  return { from, grams, isSale, text, to, total: valueOf(record['totalAmount']), worth };
}

const trades: TwoPhaseResource = {
  create(owner, record) {
    const { grams, isSale } = tradeOf(owner, record);
    const price = nextGramPrice();
    // Fees raise the cost of a purchase and lower the yield of a sale. With a gram at 320.5, 10
    // grams are worth 3,205: buying costs 3,233.75 and selling brings 3,176.25.
    const total = money(grams * price + (isSale ? -1 : 1) * (FEE + VAT));
    return {
      amount: money(grams, GOLD),
      crossCurrencyDeal: dealOf(money(1, GOLD), money(price), isSale ? total : money(grams * price)),
      fee: { amount: money(FEE) },
      totalAmount: total,
      vatAmount: money(VAT),
    };
  },
  check(owner, record) {
    // Comes first, so outside trading hours the customer isn't asked to refresh a price that can't
    // be used.
    if (!isTrading())
      refuse('TRADING_CLOSED', [
        'Gold trading is closed right now. Try again during trading hours.',
        'تداول الذهب مغلق الآن. حاول خلال ساعات التداول.',
      ]);
    refuseOldQuote(record, ['Refresh it and try again.', 'حدّث السعر وحاول مرة أخرى.']);
    const { from, grams, isSale, worth } = tradeOf(owner, record);
    // Only a sale takes grams from the account, so a purchase skips this test.
    if (isSale) refuseTooLittleGold(from, grams);
    checkLimit(owner, 'OWN', worth);
  },
  ready: () => true,
  // Takes the side that leaves, in that account's own currency: grams for a sale, the total with
  // fees for a purchase.
  debit(owner, record) {
    const { from, grams, isSale, text, total } = tradeOf(owner, record);
    return { account: from, value: isSale ? grams : total, currency: from.currency, text, type: 'TRANSFER' };
  },
  commit(owner, record) {
    const { grams, isSale, text, to, total, worth } = tradeOf(owner, record);
    // The other side of the debit. A sale brings in money after fees, a purchase the grams.
    book(to, { value: isSale ? total : grams, text, type: 'TRANSFER' });
    // Uses the same worth that check tested against the limit.
    useLimit(owner, 'OWN', worth);
    return { journalId: nextGoldReference() };
  },
  receipt(record) {
    const { accountFrom, accountTo, amount, crossCurrencyDeal, fee, journalId, timestamp, totalAmount, vatAmount } =
      Object(record);
    return {
      title: accountFrom.balance?.currency === GOLD ? ['Gold sale', 'بيع ذهب'] : ['Gold purchase', 'شراء ذهب'],
      lines: [
        [words.date, dayOf(new Date(timestamp))],
        [words.from, accountFrom.number],
        [words.to, accountTo.number],
        [['Weight', 'الوزن'], amount],
        [['Price of a gram', 'سعر الغرام'], crossCurrencyDeal.rateOriginAmount.rateFinalAmount],
        [words.fee, fee.amount],
        [words.vat, vatAmount],
        [words.total, totalAmount],
        [words.reference, journalId],
      ],
    };
  },
};

/**
 * The whole balance may be used, since only a greater weight is refused.
 */
export function refuseTooLittleGold({ balance }: BankAccount, grams: number): void {
  if (grams > balance)
    refuse('INSUFFICIENT_FUNDS', [
      "There isn't enough gold in your account. Enter a lower weight.",
      'رصيدك من الذهب غير كافٍ. أدخل وزناً أقل.',
    ]);
}

/** Own transfers, of which those with a gold account on one side are trades. */
export function withGoldTrades(transfers: TwoPhaseResource): TwoPhaseResource {
  const isTrade = (owner: Person, { accountFrom, accountTo }: Asked) =>
    [accountFrom, accountTo].some((named) => activeAccount(owner, named).currency === GOLD);
  // Chosen again at every step, as nothing in the record marks it as a trade. A step that the
  // chosen rules leave out does nothing, and a missing ready counts as false.
  const rules = (owner: Person, record: Asked) => (isTrade(owner, record) ? trades : transfers);
  return {
    create: (owner, record, request) => rules(owner, record).create?.(owner, record, request),
    check: (owner, record) => rules(owner, record).check?.(owner, record),
    ready: (owner, record) => !!rules(owner, record).ready?.(owner, record),
    debit: (owner, record) => rules(owner, record).debit?.(owner, record),
    commit: (owner, record, body, request) => rules(owner, record).commit?.(owner, record, body, request),
    // No owner is passed here, so the accounts can't be looked up. The amount's currency tells
    // instead, because a trade is always given in grams of gold.
    receipt: (record) => (Object(record['amount']).currency === GOLD ? trades : transfers).receipt!(record),
  };
}

/**
 * Answers with the bare setting that check also reads, so both agree on whether trading is open.
 */
export const tradingHoursRoutes = Router().get(
  '/private/v1/owntransfers/time/check',
  (_request, response) => void response.json(isTrading()),
);
