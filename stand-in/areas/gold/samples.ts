import type { Area } from '#stand-in/bank/area';
import { GOLD } from '#stand-in/data/accounts';

export const customers: Area['customers'] = [
  { id: '1000002004', username: 'salma20', fullName: 'SALMA NABIL TAHER', mobile: '966500002004', cif: '100200' },
];

export const accounts: Area['accounts'] = {
  salma20: [
    { nickName: ['Current account', 'الحساب الجاري'], balance: 7_800 },
    { nickName: ['Put aside', 'المدخرات'], balance: 3_000, hidden: true },
    { nickName: ['Savings', 'حساب التوفير'], balance: 200_000 },
    { nickName: ['Gold account', 'حساب الذهب'], balance: 2_500, currency: GOLD, linkedAccountId: 2, bookingCount: 10 },
  ],
};
