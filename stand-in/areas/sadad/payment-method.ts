import { contractOf } from '#stand-in/areas/credit-cards/contracts';
import { bookOnCard } from '#stand-in/areas/debit-cards/card-transactions';
import { refuse } from '#stand-in/bank/errors';
import { type Wording } from '#stand-in/bank/language';
import { money, pay, payingAccount, valueOf } from '#stand-in/bank/money';
import { type BankCard, cardsOf } from '#stand-in/data/cards';
import { type Person } from '#stand-in/data/people';

type Sent = Record<string, unknown>;

/** The members of a list, or of a record, that a request has sent. */
export const linesOf = (list: unknown): Sent[] => (Array.isArray(list) ? list.map((line) => Object(line)) : []);

export const totalOf = (values: readonly number[]): number =>
  money(values.reduce((sum, value) => sum + value, 0)).value;

/** Refuses a total that is not the sum of its lines, a line without an amount, and a line that stands twice. */
export function checkTotal(total: unknown, values: readonly number[], keys: readonly unknown[]): void {
  if (!values.length || !values.every((value) => value > 0))
    refuse('AMOUNT', ['Enter an amount above zero.', 'أدخل مبلغاً أكبر من صفر.']);
  if (valueOf(total) !== totalOf(values))
    refuse('TOTAL', ['The total is not the sum of the amounts.', 'الإجمالي لا يساوي مجموع المبالغ.']);
  if (new Set(keys).size < keys.length)
    refuse('DUPLICATE', ['The same item is in this payment twice.', 'تكرر البند نفسه في هذه العملية.']);
}

function payingCard(owner: Person, named: unknown, value: number): BankCard {
  const card = cardsOf(owner).find(({ id }) => id === Object(named).id);
  if (card?.status !== 'NORMAL')
    return refuse('CARD', [
      "You can't pay with this card. Choose another way to pay.",
      'لا يمكن الدفع بهذه البطاقة. اختر طريقة دفع أخرى.',
    ]);
  if (value > card.available)
    refuse('INSUFFICIENT_FUNDS', [
      "There isn't enough credit on this card. Choose another way to pay.",
      'الرصيد المتاح في هذه البطاقة غير كافٍ. اختر طريقة دفع أخرى.',
    ]);
  return card;
}

/** Refuses an `account` or a `card` that cannot pay this, and both at once. A record may still be without either. */
export function checkMethod(owner: Person, { account, card }: Sent, value: number): void {
  if (account && card) refuse('METHOD', ['Choose either an account or a card.', 'اختر حساباً أو بطاقة، وليس كليهما.']);
  if (account) payingAccount(owner, { account, value });
  if (card) payingCard(owner, card, value);
}

/** Takes each of these sums from the record's account or card. */
export function charge(
  owner: Person,
  { account, card }: Sent,
  sums: readonly { value: number; text: Wording | string }[],
): void {
  if (!account && !card) refuse('METHOD', ['Choose an account or a card.', 'اختر حساباً أو بطاقة.']);
  for (const { value, text } of sums) {
    if (account) pay(owner, { account, value, text, type: 'BILL' });
    else {
      const paying = payingCard(owner, card, value);
      contractOf(paying); // what is due stays as it was before
      paying.available = totalOf([paying.available, -value]);
      bookOnCard(paying, { value: -value, merchant: text, type: 'BILL' });
    }
  }
}

/** What has paid, for a receipt. */
export const paidFrom = ({ account, card }: Sent): string =>
  card ? `**** ${String(Object(card).number).slice(-4)}` : String(Object(account).number ?? '');
