/** Everything that the bank remembers between two requests. `resetBank` brings back the first day. */
const cells: { forget(): void }[] = [];

/** A piece of the bank's memory, made when it is first asked for and made anew after a reset. */
export function remembered<T>(create: () => T): () => T {
  let value: T | undefined;
  cells.push({ forget: () => (value = undefined) });
  return () => (value ??= create());
}

export function resetBank(): void {
  for (const cell of cells) cell.forget();
}

/** Memory for each customer: `accountsOf(customer)` is made from the sample data at the first question. */
export function rememberedFor<K extends { id: string }, T>(create: (owner: K) => T): (owner: K) => T {
  const byOwner = remembered(() => new Map<string, T>());
  return (owner) => {
    const known = byOwner().get(owner.id);
    if (known !== undefined) return known;
    const made = create(owner);
    byOwner().set(owner.id, made);
    return made;
  };
}

/** Hands out the numbers after `last`, one at each call. A reset starts them afresh. */
export function counter(last: number): () => number {
  const state = remembered(() => ({ last }));
  return () => ++state().last;
}
