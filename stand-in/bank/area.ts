import type { Router } from 'express';

import type { AccountSample } from '../data/accounts.ts';
import type { CardSample } from '../data/cards.ts';
import type { CustomerSample, Person } from '../data/people.ts';
import type { Grant } from '../data/roles.ts';
import type { Wording } from './language.ts';

/** Sample data by username. */
export type ByCustomer<T> = Readonly<Record<string, T>>;

/** What one feature area adds to the bank. */
export interface Area {
  routes: readonly Router[];
  /** Sample customers who exist for this area's sake. */
  customers?: readonly CustomerSample[];
  /** They follow the accounts that earlier areas gave the customer. */
  accounts?: ByCustomer<readonly AccountSample[]>;
  /** Credit and prepaid cards. */
  cards?: ByCustomer<readonly CardSample[]>;
  roles?: readonly Grant[];
  /** Further members of the answer to `GET /private/v1/users`. */
  user?(customer: Person): Record<string, unknown>;
  /** Texts that only the bank has, such as its FAQ, by key. */
  labels?: Readonly<Record<string, Wording | string>>;
}

const served: Area[] = [];

/** The server names its areas here, so that the shared data can ask them without importing them. */
export function serveAreas(areas: readonly Area[]): void {
  served.splice(0, served.length, ...areas);
}

/** What all areas add of one kind, in one list. */
export function fromAreas<T>(pick: (area: Area) => readonly T[] | undefined): T[] {
  if (served.length === 0) throw new Error('Without a server, call serveAreas(areas) before asking for sample data.');
  return served.flatMap((area) => pick(area) ?? []);
}
