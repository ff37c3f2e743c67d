import { computed, signal } from '@angular/core';

/** What is ticked in a list. Entries are told apart by their key, so a list that was loaded anew ticks nothing twice. */
export class Choice<T> {
  private readonly ticked = signal<readonly T[]>([]);

  /** In the order of the ticks. */
  readonly items = this.ticked.asReadonly();
  readonly count = computed(() => this.ticked().length);

  constructor(private readonly keyOf: (item: T) => unknown) {}

  has(item: T): boolean {
    return this.ticked().some((other) => this.isSame(item, other));
  }

  toggle(item: T): void {
    if (this.has(item)) this.remove(item);
    else this.ticked.update((items) => [...items, item]);
  }

  remove(item: T): void {
    this.ticked.update((items) => items.filter((other) => !this.isSame(item, other)));
  }

  /** Takes the entries of a newer list in place of their old selves. What it lacks, as after a filter, stays ticked. */
  renew(list: readonly T[]): void {
    this.ticked.update((items) => items.map((item) => list.find((other) => this.isSame(item, other)) ?? item));
  }

  clear(): void {
    this.ticked.set([]);
  }

  private isSame(item: T, other: T): boolean {
    return this.keyOf(item) === this.keyOf(other);
  }
}
