import type { Area } from '#stand-in/bank/area';

export const customers: Area['customers'] = [
  {
    id: '1000002400',
    username: 'tala_24',
    fullName: 'TALA MAJED RASHID',
    mobile: '966500002400',
    cif: '100240',
    merged: 'from-tundra',
  },
  {
    id: '2000002408',
    username: 'tariq24',
    fullName: 'TARIQ ADEL MANSOUR',
    mobile: '966500002408',
    cif: '100241',
    merged: 'from-tundra',
  },
  // These two have no account yet.
  { id: '1000002418', username: 'omar_24', fullName: 'OMAR HANI YOUSEF', mobile: '966500002418', cif: '100242' },
  { id: '2000002416', username: 'lina_24', fullName: 'LINA FADI KHALIL', mobile: '966500002416', cif: '100243' },
];

export const accounts: Area['accounts'] = {
  tala_24: [
    { nickName: ['Current account', 'الحساب الجاري'], balance: 12_400, status: 'TUNDRA_INACTIVE' },
    { nickName: ['Savings', 'حساب التوفير'], balance: 30_000, status: 'TUNDRA_INACTIVE' },
    { nickName: ['Household', 'مصروف البيت'], balance: 2_750.5, status: 'TUNDRA_INACTIVE' },
  ],
  tariq24: [{ nickName: ['Current account', 'الحساب الجاري'], balance: 6_200, status: 'TUNDRA_INACTIVE' }],
};

export const roles: Area['roles'] = [{ names: ['FUNC_LM_HIGH_RISK_PEP'], only: ['tala_24', 'omar_24'] }];
