import type { Area } from '#stand-in/bank/area';
import type { AccountSample } from '#stand-in/data/accounts';

const oneAccount: AccountSample[] = [{ nickName: ['Current account', 'الحساب الجاري'], balance: 1_500 }];

export const customers: Area['customers'] = [
  {
    id: '1000000032',
    username: 'dana_03',
    fullName: 'DANA SAMI HADI',
    arabicName: 'دانة سامي خالد هادي',
    mobile: '966500000333',
    email: 'dana@example.com',
    dormant: true,
    cif: '100003',
  },
  {
    id: '1000000040',
    username: 'eyad_04',
    fullName: 'EYAD RAMI NOOR',
    arabicName: 'إياد رامي علي نور',
    mobile: '966500000444',
    merged: 'neither',
    cif: '100004',
  },
  {
    id: '1000000065',
    username: null,
    password: null,
    debitCard: '4500000000000023',
    fullName: 'GHADA TALAL AZIZ',
    arabicName: 'غادة طلال سعد عزيز',
    mobile: '966500000666',
    cif: '100006',
  },
  {
    id: '1000000073',
    username: null,
    password: null,
    fullName: 'HUDA ALI SALEM',
    arabicName: 'هدى علي عمر سالم',
    mobile: '966512345678',
    cif: null,
  },
  {
    id: '1000000081',
    username: null,
    password: null,
    fullName: 'IMAD FAHD KAMAL',
    arabicName: 'عماد فهد ناصر كمال',
    mobile: '966512345881',
    merged: 'from-tundra',
    cif: '100008',
  },
];

export const accounts: Area['accounts'] = {
  dana_03: oneAccount,
  eyad_04: oneAccount,
  '1000000065': oneAccount,
  '1000000081': oneAccount,
};
