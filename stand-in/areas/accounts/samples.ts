import type { Area } from '#stand-in/bank/area';
import type { Wording } from '#stand-in/bank/language';
import { GOLD, type StandingOrder } from '#stand-in/data/accounts';

// The customers whom every area uses. Tests everywhere rely on the places and balances of their accounts.

function standingOrders(): StandingOrder[] {
  const orders: [Wording, number, StandingOrder['state']][] = [
    [['Rent', 'الإيجار'], 2_500, 'active'],
    [['School fees', 'الرسوم الدراسية'], 1_200, 'active'],
    [['Savings', 'التوفير'], 500, 'active'],
    [['Charity', 'صدقة'], 100, 'tundraInactive'],
  ];
  return orders.map(([to, value, state], id) => ({ id, to, value, state, templateId: String(700 + id) }));
}

export const customers: Area['customers'] = [
  {
    id: '1000000016',
    username: 'amal_01',
    debitCard: '4500000000000015',
    creditCard: '5200000000000015',
    fullName: 'AMAL NASSER SALEM',
    arabicName: 'أمل ناصر فهد سالم',
    mobile: '966500000123',
    email: 'amal@example.com',
    fingerToken: 'finger-of-amal',
    cif: '100001',
  },
  {
    id: '2000000022',
    username: 'basim02',
    fullName: 'BASIM OMAR FARID',
    arabicName: 'باسم عمر علي فريد',
    mobile: '966500000222',
    skipMfa: true,
    cif: '100002',
  },
  {
    id: '1000000057',
    username: 'faris05',
    fullName: 'FARIS ZIAD AMIN',
    arabicName: 'فارس زياد سعد أمين',
    mobile: '966500000555',
    softToken: true,
    termsOpen: true,
    cif: '100005',
  },
  {
    id: '1000000099',
    username: 'jana_06',
    fullName: 'JANA KARIM HATEM',
    arabicName: 'جنى كريم علي حاتم',
    mobile: '966500000777',
    cif: '100010',
  },
];

export const accounts: Area['accounts'] = {
  amal_01: [
    { nickName: ['Current account', 'الحساب الجاري'], balance: 84_250.75, bookingCount: 8 },
    {
      nickName: ['Everyday account', 'حساب المصروف اليومي'],
      balance: 21_480.35,
      bookingCount: 60,
      standingOrders: standingOrders(),
    },
    { nickName: ['US dollars', 'حساب الدولار'], balance: 3_150.4, currency: 'USD', bookingCount: 3 },
    { nickName: ['Gold account', 'حساب الذهب'], balance: 32.5, currency: GOLD, linkedAccountId: 0, bookingCount: 4 },
    { nickName: ['Tundra account', 'حساب تندرا'], balance: 900, status: 'TUNDRA_INACTIVE' },
    { nickName: ['Put aside', 'المدخرات'], balance: 25_000, hidden: true },
  ],
  basim02: [
    { nickName: ['Family account', 'حساب العائلة'], balance: 5_120.05, bookingCount: 5 },
    { nickName: ['Savings', 'حساب التوفير'], balance: 18_000, bookingCount: 1000 },
  ],
  faris05: [{ nickName: ['Current account', 'الحساب الجاري'], balance: 1_500 }],
  jana_06: [
    { nickName: ['Rainy days', 'لوقت الحاجة'], balance: 500, primary: false, hidden: true },
    { nickName: ['Current account', 'الحساب الجاري'], balance: 9_310.6, primary: true },
    { nickName: ['Savings', 'حساب التوفير'], balance: 42_000 },
    { nickName: ['US dollars', 'حساب الدولار'], balance: 640, currency: 'USD' },
  ],
};

export const roles: Area['roles'] = [{ names: ['FUNC_LM_RACCT', 'FUNC_LM_ESTAT'] }];
