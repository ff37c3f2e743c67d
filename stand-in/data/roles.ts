import { fromAreas } from '../bank/area.ts';
import type { Person } from './people.ts';

/** Roles that every customer holds, unless `only` or `except` names usernames. */
export interface Grant {
  names: readonly string[];
  only?: readonly string[];
  except?: readonly string[];
}

/** What a customer may do. The app shows the menus that fit. */
export const rolesOf = ({ sample }: Person): string[] =>
  fromAreas((area) => area.roles)
    .filter(({ only, except }) => (only?.includes(sample) ?? true) && !except?.includes(sample))
    .flatMap(({ names }) => names);
