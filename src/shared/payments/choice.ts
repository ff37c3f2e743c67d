import { computed, signal } from '@angular/core';

/** What is ticked in a list. Entries are told apart by their key, so a list that was loaded anew ticks nothing twice. */
export class Choice<T> {
  private readonly ticked = signal<readonly T[]>([]);

  /** In the order of the ticks. */
  readonly items = this.ticked.asReadonly();
  readonly count = computed(() => this.ticked().length);

  /**
   * `renewed` hands on to the newer self of an entry what the customer has chosen for it. It gives nothing for an entry
   * that can't be ticked any more.
   */
  constructor(
    private readonly keyOf: (item: T) => unknown,
    private readonly renewed: (newer: T, ticked: T) => T | undefined = (newer) => newer,
  ) {}

  has(item: T): boolean {
    return !!this.find(item);
  }

  /** The entry as it was ticked, with what the customer has chosen for it since. */
  find(item: T): T | undefined {
    return this.ticked().find((other) => this.isSame(item, other));
  }

  toggle(item: T): void {
    if (this.has(item)) this.remove(item);
    else this.ticked.update((items) => [...items, item]);
  }

  remove(item: T): void {
    this.ticked.update((items) => items.filter((other) => !this.isSame(item, other)));
  }

  /** Keeps what the customer has chosen for a ticked entry. */
  change(item: T): void {
    this.ticked.update((items) => items.map((other) => (this.isSame(item, other) ? item : other)));
  }

  /** Takes the entries of a newer list in place of their old selves. What it lacks, as after a filter, stays ticked. */
  renew(list: readonly T[]): void {
    this.ticked.update((items) =>
      items.flatMap((item) => {
        const newer = list.find((other) => this.isSame(item, other));
        return newer ? (this.renewed(newer, item) ?? []) : item;
      }),
    );
  }

  clear(): void {
    this.ticked.set([]);
  }

  private isSame(item: T, other: T): boolean {
    return this.keyOf(item) === this.keyOf(other);
  }
}
