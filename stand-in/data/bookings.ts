import { counter } from '#stand-in/bank/state';

import type { Wording } from '../bank/language.ts';
import { type BankAccount, type Booking, GOLD, type TransactionType } from './accounts.ts';

const nextId = counter(7000);

type Habit = [text: Wording, value: number, type: TransactionType, more?: Partial<Booking>];

/** What happens on an account, over and over; the amounts differ a little each time. */
const habits: readonly Habit[] = [
  [['Corner Market', 'سوق الحي'], -212.4, 'CARD'],
  [['Electricity bill', 'فاتورة الكهرباء'], -340, 'BILL'],
  [['Omar Saleh', 'عمر صالح'], -1000, 'TRANSFER', { promoCode: 'JM', beneficiary: { id: '501', type: 'LOCAL' } }],
  [['Noura Ali', 'نورة علي'], 350, 'TRANSFER'],
  [['Date Palm Café', 'مقهى النخلة'], -28.5, 'CARD'],
  [['ATM', 'صراف آلي'], -500, 'CASH'],
  [
    ['Lina Haddad', 'لينا حداد'],
    -875.25,
    'TRANSFER',
    { promoCode: 'SF', beneficiary: { id: '502', type: 'INTERNATIONAL' } },
  ],
  [['Green Pharmacy', 'الصيدلية الخضراء'], -64.75, 'CARD'],
  [['Water bill', 'فاتورة المياه'], -89.9, 'BILL'],
  [['Fuel station', 'محطة الوقود'], -120, 'CARD'],
];
const salary: Habit = [['Salary', 'الراتب'], 18_500, 'SALARY'];
const goldHabits: readonly Habit[] = [
  [['Gold bought', 'شراء ذهب'], 2.5, 'TRANSFER'],
  [['Gold sold', 'بيع ذهب'], -1, 'TRANSFER'],
];

/** Many bookings lie closer together, so that all are found in the last month. */
const hoursApart = (count: number) => Math.min(11, (27 * 24) / count);

/** Bookings up to an hour ago, newest first, that lead to the account's balance. All lie within one month. */
export function monthOfBookings({ balance, currency }: BankAccount, count: number): Booking[] {
  const usual = currency === GOLD ? goldHabits : habits;
  let after = balance;
  return Array.from({ length: count }, (_, index) => {
    const round = Math.floor(index / usual.length);
    const isPayday = index === 3 && currency === 'SAR' && after >= salary[1];
    const [text, amount, type, more] = isPayday ? salary : (usual[index % usual.length] as Habit);
    const value = cents(amount + Math.sign(amount) * round * 3.15);
    const booking: Booking = {
      id: nextId(),
      time: new Date(Date.now() - (1 + index * hoursApart(count)) * 3_600_000),
      value,
      balance: after,
      text,
      type,
      promoCode: null,
      beneficiary: null,
      note: null,
      isSaved: false,
      // Only the newest transfers can still be called back.
      ...(round === 0 ? more : {}),
    };
    after = cents(after - value);
    return booking;
  });
}

/** Moves money on an account. Refuse what it cannot pay before. */
export function book(
  account: BankAccount,
  entry: Pick<Booking, 'value' | 'text' | 'type'> & Partial<Booking>,
): Booking {
  account.balance = cents(account.balance + entry.value);
  const booking: Booking = {
    id: nextId(),
    time: new Date(),
    balance: account.balance,
    promoCode: null,
    beneficiary: null,
    note: null,
    isSaved: false,
    ...entry,
  };
  account.bookings.unshift(booking);
  return booking;
}

const cents = (value: number) => Math.round(value * 100) / 100;
