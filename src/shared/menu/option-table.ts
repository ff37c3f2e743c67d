import { type MenuOption, menuOption } from './menu-option';

/** Text, id and code of one option; an empty code requires nothing. */
type Row<Id extends string> = readonly [text: string, id: Id, role: string];

/** The options of a screen or product that itself needs the given codes. */
export const optionTable = <Id extends string>(
  parentHasRoles: readonly string[],
  rows: readonly Row<Id>[],
): MenuOption<Id>[] =>
  rows.map(([text, id, role]) => menuOption({ text, id, hasRoles: role ? [role] : [], parentHasRoles }));

/** Options that need no code and bring no text: one for each id of the groups. */
export const optionsOf = (...groups: Readonly<Record<string, string>>[]): MenuOption[] =>
  groups.flatMap((group) => Object.values(group)).map((id) => menuOption({ id }));
