/** Options that belong together, in the order of the list. */
export interface QuiOptionGroup<TItem> {
  label: string;
  items: readonly TItem[];
}

/** Groups stand in the order of their first option. */
export function groupOptions<TItem>(
  items: readonly TItem[],
  getLabel: (item: TItem) => string,
): QuiOptionGroup<TItem>[] {
  const groups = new Map<string, TItem[]>();
  for (const item of items) {
    const label = getLabel(item);
    groups.set(label, [...(groups.get(label) ?? []), item]);
  }
  return [...groups].map(([label, members]) => ({ label, items: members }));
}
