/*
 * Builds the bookings that a credit card starts with, from nothing but its id and number. The
 * number decides how many pending and completed entries there are, with 0 and 3 for a number that
 * isn't listed. Entries come newest first: pending ones at the current time, then completed ones
 * 1.5 days apart.
 */
import type { CardBooking } from '#stand-in/areas/debit-cards/card-transactions';
import type { Wording } from '#stand-in/bank/language';
import type { BankCard } from '#stand-in/data/cards';

const DAY_MS = 24 * 3600 * 1000;

type Purchase = [merchant: Wording, value: number];

const everyday: Purchase[] = [
  [['Corner Market', 'سوق الحي'], 64.5],
  [['Palm Coffee', 'قهوة النخيل'], 18],
  [['Desert Fuel', 'محطة الصحراء'], 120],
  [['Oasis Books', 'مكتبة الواحة'], 45.25],
  [['Najd Kitchen', 'مطبخ نجد'], 86],
];

export const largePurchases: Purchase[] = [
  [['Horizon Electronics', 'إلكترونيات الأفق'], 2_400],
  [['Falcon Airways', 'طيران الصقر'], 1_860],
  [['Dar Furniture', 'أثاث الدار'], 1_320],
  [['Red Sea Resort', 'منتجع البحر الأحمر'], 1_080],
];

/** How many pending and completed bookings a card begins with, by its number. */
const counts: Record<string, [pending: number, completed: number] | undefined> = {
  '5200000000000015': [7, 54],
  '5200000000000049': [0, 6],
  '5200000000000056': [0, 0],
};

export function sampleCreditBookings({ id, number }: BankCard): CardBooking[] {
  const [pending, completed] = counts[number] ?? [0, 3];
  return Array.from({ length: pending + completed }, (_, index) => {
    // Counts completed entries from 1; zero and below are pending. With 7 pending, index 8 has age
    // 2, so it lies 3 days back and takes largePurchases[0]. Age 10 would need a fifth large
    // purchase, so it falls back to an everyday one.
    const age = index - pending + 1;
    const large = pending > 0 && age > 0 && age % 2 === 0 ? largePurchases[age / 2 - 1] : undefined;
    const [merchant, value] = large ?? everyday[index % everyday.length]!;
    return {
      id: id * 1000 + index + 1,
      time: new Date(Date.now() - Math.max(0, age) * 1.5 * DAY_MS),
      merchant,
      value: -value,
      type: 'CARD',
      isPending: age <= 0,
      isSaved: pending > 0 && (age === 3 || age === 5),
      isEligible: !!large,
    };
  });
}
