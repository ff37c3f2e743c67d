/** Something that a screen offers, and the codes that the customer needs for it. An empty list requires none. */
export interface MenuOption<Id extends string = string> {
  readonly icon: string;
  /** The key of its text; empty where the screen draws its own. */
  readonly text: string;
  /** What it opens: the name of a flow, a step or an event, or one of `MenuOptionIds`. */
  readonly id: Id;
  /** The customer must hold all of them. */
  readonly hasRoles: readonly string[];
  /** One of these, or one of `parentHasAnyRoles`. */
  readonly hasAnyRoles: readonly string[];
  /** The same for the product or screen that the option belongs to. */
  readonly parentHasRoles: readonly string[];
  readonly parentHasAnyRoles: readonly string[];
}

/** An option that requires no more than the given codes. */
export function menuOption<Id extends string>(
  option: Partial<MenuOption<Id>> & Pick<MenuOption<Id>, 'id'>,
): MenuOption<Id> {
  return { icon: '', text: '', hasRoles: [], hasAnyRoles: [], parentHasRoles: [], parentHasAnyRoles: [], ...option };
}
