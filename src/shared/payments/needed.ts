import { IncompleteAnswer } from '#core/http/response';

/** For a list without which nobody can go on: an empty one counts as a load that has failed, which can be tried again. */
export function needed(list: readonly unknown[]): void {
  if (!list.length) throw new IncompleteAnswer('There is nothing to choose from.');
}
