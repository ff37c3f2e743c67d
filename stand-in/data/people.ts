import { fromAreas } from '../bank/area.ts';
import type { Wording } from '../bank/language.ts';
import { remembered } from '../bank/state.ts';

/** A customer, or somebody who may become one. None of them exists. */
export interface Person {
  /** National id, or residence permit when it begins with 2. */
  id: string;
  /** The key of this person's sample data: the first username, or the id. It stays when the username changes. */
  sample: string;
  username: string | null;
  password: string | null;
  /** PIN of every card of this person. */
  pin: string;
  debitCard: string | null;
  creditCard: string | null;
  firstName: string;
  fullName: string;
  /** First name, father, grandfather, family. */
  arabicName: string;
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

/** What a sample says about a person; the rest is as usual. */
export type CustomerSample = Pick<Person, 'id' | 'username' | 'fullName' | 'arabicName' | 'mobile' | 'cif'> &
  Partial<Person>;

const personFrom = (sample: CustomerSample): Person => ({
  ...base,
  sample: sample.username ?? sample.id,
  firstName: sample.fullName.split(' ')[0],
  ...sample,
});

export const people = remembered(() => fromAreas((area) => area.customers).map(personFrom));

/** Whoever gives an id that nobody has is somebody new. */
export function addPerson(id: string): Person {
  const stranger = { fullName: 'NOURA SAAD HAMAD', arabicName: 'نورة سعد فيصل حمد', mobile: '966512345007' };
  const person = personFrom({ ...stranger, id, username: null, password: null, cif: null });
  people().push(person);
  return person;
}

export const personById = (id: unknown) => people().find((person) => person.id === id);
export const personByName = (username: unknown) =>
  people().find((person) => person.username !== null && person.username === username);
export const personByCard = (card: unknown) =>
  people().find((person) => card && (person.debitCard === card || person.creditCard === card));

/** As the bank addresses this person in either language; cards are embossed with `fullName`. */
export const nameOf = ({ fullName, arabicName }: Person): Wording => [fullName, arabicName];
export const firstNameOf = ({ firstName, arabicName }: Person): Wording => [firstName, arabicName.split(' ')[0]];

/** "966******123": enough to know the own phone again. */
export const masked = (mobile: string) => `${mobile.slice(0, 3)}******${mobile.slice(-3)}`;
