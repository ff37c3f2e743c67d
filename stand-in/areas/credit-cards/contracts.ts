import { dayOf } from '#stand-in/bank/dates';
import { refuse } from '#stand-in/bank/errors';
import type { Wording } from '#stand-in/bank/language';
import { money } from '#stand-in/bank/money';
import { remembered } from '#stand-in/bank/state';
import { type BankCard, cardsOf, owedOn } from '#stand-in/data/cards';
import type { Person } from '#stand-in/data/people';

/** What the bank keeps of a credit card beyond its limit and what is left of it. */
export interface CardContract {
  productId: number;
  insurance: string | null;
  paymentMethod: string;
  mobile: string | null;
  /** What is still open of the last statement, and of its minimum. */
  statement: number;
  minimumDue: number;
}

export const products: Record<number, { name: Wording; picture: string }> = {
  10: { name: ['Orla Platinum', 'أورلا البلاتينية'], picture: 'bkg-newworld.png' },
  20: { name: ['Orla Cashback', 'أورلا للاسترداد النقدي'], picture: 'bkg-claw-greenmate.png' },
  30: { name: ['Orla World', 'أورلا العالمية'], picture: 'bkg-claw-black60.png' },
};

export const insuranceTypes: Record<string, { name: Wording; details?: Wording; percentage: number }> = {
  SHELTRA: {
    name: ['Sheltra', 'شيلترا'],
    details: [
      'Pays off your card in the event of death or permanent disability.',
      'يسدّد رصيد بطاقتك في حال الوفاة أو العجز الدائم.',
    ],
    percentage: 0.39,
  },
  SHELTRA_PLUS: {
    name: ['Sheltra Plus', 'شيلترا بلس'],
    details: [
      'Everything in Sheltra, and also covers critical illness and loss of employment.',
      'كل مزايا شيلترا، إضافة إلى تغطية الأمراض الخطيرة وفقدان الوظيفة.',
    ],
    percentage: 0.59,
  },
  NO_SHELTRA: { name: ['No insurance', 'بدون تأمين'], percentage: 0 },
};

/** By the card's number. */
const samples: Record<string, Partial<CardContract>> = {
  '5200000000000015': { insurance: 'SHELTRA', statement: 3_900 },
  '5200000000000023': { insurance: null, statement: 0 },
  '5200000000000031': { productId: 30 },
  '5200000000000080': { productId: 30 },
};

const contracts = remembered(() => new Map<BankCard, CardContract>());

export function contractOf(card: BankCard): CardContract {
  const owed = owedOn(card);
  const contract = contracts().get(card) ?? {
    productId: card.isCashback ? 20 : 10,
    insurance: 'NO_SHELTRA',
    paymentMethod: 'M',
    mobile: null,
    statement: owed,
    minimumDue: money(owed * 0.05).value,
    ...samples[card.number],
  };
  contracts().set(card, contract);
  return contract;
}

/** The card in a request's body. It must be this customer's, by its id and its last four digits. */
export function namedCard(owner: Person, named: unknown): BankCard {
  const { id, number } = Object(named);
  const card = cardsOf(owner).find((own) => own.id === id && own.number.slice(-4) === String(number).slice(-4));
  return card ?? refuse('UNKNOWN_CARD', ['Choose one of your cards.', 'اختر إحدى بطاقاتك.']);
}

export function refuseInArrears({ delinquentCode }: BankCard): void {
  if (delinquentCode !== '0') refuse('OVERDUE', ['Pay the overdue amount first.', 'سدّد المبلغ المتأخر أولاً.']);
}

/** A day of the month that lies so many months from now. */
export function dayInMonth(months: number, day: number): string {
  const today = new Date();
  return dayOf(new Date(today.getFullYear(), today.getMonth() + months, day));
}
