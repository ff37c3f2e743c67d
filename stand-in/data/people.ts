import { remembered } from '../bank/state.ts';

/** A customer, or somebody who may become one. None of them exists. */
export interface Person {
  /** National id, or residence permit when it begins with 2. */
  id: string;
  username: string | null;
  password: string | null;
  /** PIN of every card of this person. */
  pin: string;
  debitCard: string | null;
  creditCard: string | null;
  firstName: string;
  fullName: string;
  mobile: string;
  email: string | null;
  /** Whether logging in works without a code. */
  skipMfa: boolean;
  softToken: boolean;
  dormant: boolean;
  termsOpen: boolean;
  merged: 'member' | 'from-tundra' | 'neither';
  /** Failed passwords and PINs in a row; three lock. */
  failures: number;
  fingerToken: string | null;
  cif: string | null;
  /** PIN of phone banking. */
  phonePin?: string;
}

const base = {
  password: 'abc123',
  pin: '1234',
  debitCard: null,
  creditCard: null,
  email: null,
  skipMfa: false,
  softToken: false,
  dormant: false,
  termsOpen: false,
  merged: 'member',
  failures: 0,
  fingerToken: null,
} satisfies Partial<Person>;

const samples: () => Person[] = () => [
  {
    ...base,
    id: '1000000016',
    username: 'amal_01',
    debitCard: '4500000000000015',
    creditCard: '5200000000000015',
    firstName: 'AMAL',
    fullName: 'AMAL NASSER SALEM',
    mobile: '966500000123',
    email: 'amal@example.com',
    fingerToken: 'finger-of-amal',
    cif: '100001',
  },
  {
    ...base,
    id: '2000000022',
    username: 'basim02',
    firstName: 'BASIM',
    fullName: 'BASIM OMAR FARID',
    mobile: '966500000222',
    skipMfa: true,
    cif: '100002',
  },
  {
    ...base,
    id: '1000000032',
    username: 'dana_03',
    firstName: 'DANA',
    fullName: 'DANA SAMI HADI',
    mobile: '966500000333',
    email: 'dana@example.com',
    dormant: true,
    cif: '100003',
  },
  {
    ...base,
    id: '1000000040',
    username: 'eyad_04',
    firstName: 'EYAD',
    fullName: 'EYAD RAMI NOOR',
    mobile: '966500000444',
    merged: 'neither',
    cif: '100004',
  },
  {
    ...base,
    id: '1000000057',
    username: 'faris05',
    firstName: 'FARIS',
    fullName: 'FARIS ZIAD AMIN',
    mobile: '966500000555',
    softToken: true,
    termsOpen: true,
    cif: '100005',
  },
  {
    ...base,
    id: '1000000099',
    username: 'jana_06',
    firstName: 'JANA',
    fullName: 'JANA KARIM HATEM',
    mobile: '966500000777',
    cif: '100010',
  },
  {
    ...base,
    id: '1000000065',
    username: null,
    password: null,
    debitCard: '4500000000000023',
    firstName: 'GHADA',
    fullName: 'GHADA TALAL AZIZ',
    mobile: '966500000666',
    cif: '100006',
  },
  {
    ...base,
    id: '1000000073',
    username: null,
    password: null,
    firstName: 'HUDA',
    fullName: 'HUDA ALI SALEM',
    mobile: '966512345678',
    cif: null,
  },
  {
    ...base,
    id: '1000000081',
    username: null,
    password: null,
    firstName: 'IMAD',
    fullName: 'IMAD FAHD KAMAL',
    mobile: '966512345881',
    merged: 'from-tundra',
    cif: '100008',
  },
];

export const people = remembered(samples);

/** Whoever gives an id that nobody has is somebody new. */
export function addPerson(id: string): Person {
  const person: Person = {
    ...{ ...base, id, username: null, password: null, cif: null },
    firstName: 'NOURA',
    fullName: 'NOURA SAAD HAMAD',
    mobile: '966512345007',
  };
  people().push(person);
  return person;
}

export const personById = (id: unknown) => people().find((person) => person.id === id);
export const personByName = (username: unknown) =>
  people().find((person) => person.username !== null && person.username === username);
export const personByCard = (card: unknown) =>
  people().find((person) => card && (person.debitCard === card || person.creditCard === card));

/** "966******123": enough to know the own phone again. */
export const masked = (mobile: string) => `${mobile.slice(0, 3)}******${mobile.slice(-3)}`;
