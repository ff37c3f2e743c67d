/*
 * Provides a customer with a gold account, its past bookings and the branches that hand out gold.
 * The customer and her accounts are joined by the username salma20. The wording for collected gold
 * is shared by these bookings and by new collections.
 */
import type { Area } from '#stand-in/bank/area';
import type { Wording } from '#stand-in/bank/language';
import { type Booking, GOLD } from '#stand-in/data/accounts';

/** How gold that was handed out at a branch is booked. */
export const collected = { text: ['Gold collected', 'استلام ذهب'], type: 'CASH', code: '1045' } as const;

/** Newest first, three days apart, leading to the balance. */
function goldBookings(balanceNow: number, grams: readonly number[]): Booking[] {
  // Works back from the present balance by taking off the newer bookings. With 2,500 now and grams
  // of 50, -20 and -1000, the balances after each booking are 2,500, 2,450 and 2,470. The spread
  // comes last so that a booking of -1000 replaces the wording and type of a sale with those of a
  // collection.
  return grams.map((value, index) => ({
    id: 6001 + index,
    time: new Date(Date.now() - (1 + index * 60) * 3_600_000),
    value,
    balance: grams.slice(0, index).reduce((balance, later) => balance - later, balanceNow),
    text: value > 0 ? ['Gold bought', 'شراء ذهب'] : ['Gold sold', 'بيع ذهب'],
    type: 'TRANSFER',
    promoCode: null,
    beneficiary: null,
    note: null,
    isSaved: false,
    ...(value === -1000 && collected),
  }));
}

export const customers: Area['customers'] = [
  {
    id: '1000002004',
    username: 'salma20',
    fullName: 'SALMA NABIL TAHER',
    arabicName: 'سلمى نبيل عمر طاهر',
    mobile: '966500002004',
    cif: '100200',
  },
];

/**
 * The gold balance is in grams. The same 2,500 is passed to goldBookings, and both must change
 * together or the newest booking won't match the account.
 */
export const accounts: Area['accounts'] = {
  salma20: [
    { nickName: ['Current account', 'الحساب الجاري'], balance: 7_800 },
    { nickName: ['Put aside', 'المدخرات'], balance: 3_000, hidden: true },
    { nickName: ['Savings', 'حساب التوفير'], balance: 200_000 },
    {
      nickName: ['Gold account', 'حساب الذهب'],
      balance: 2_500,
      currency: GOLD,
      linkedAccountId: 2,
      bookings: goldBookings(2_500, [50, -20, -1000, 200, 120, -40, 500, 80, -60, 300]),
    },
  ],
};

/** Their ids contain each other on purpose: "1" must never be taken for "10". */
export const goldBranches: readonly { branchId: string; name: Wording; address: Wording; city: Wording }[] = [
  {
    branchId: '10',
    name: ['Jeddah Main Branch', 'فرع جدة الرئيسي'],
    address: ['Tahlia Street', 'شارع التحلية'],
    city: ['Jeddah', 'جدة'],
  },
  {
    branchId: '1',
    name: ['Riyadh Main Branch', 'فرع الرياض الرئيسي'],
    address: ['King Fahd Road', 'طريق الملك فهد'],
    city: ['Riyadh', 'الرياض'],
  },
  {
    branchId: '0012',
    name: ['Dammam Main Branch', 'فرع الدمام الرئيسي'],
    address: ['King Saud Street', 'شارع الملك سعود'],
    city: ['Dammam', 'الدمام'],
  },
];
