import { linkedSignal, Signal, WritableSignal } from '@angular/core';

import { QuiWheelItem } from './wheel.component';

/** What a wheel has selected, for a binding both ways. */
export type WheelValue<T> = WritableSignal<T | null | undefined>;

/** Whole numbers, both ends included. */
export function range(first: number, last: number): number[] {
  return Array.from({ length: Math.max(0, last - first + 1) }, (_, place) => first + place);
}

/** Lists with the same values draw the same wheel: it need not be built anew. */
export function haveSameValues(one: readonly QuiWheelItem[], other: readonly QuiWheelItem[]): boolean {
  return one.length === other.length && one.every(({ value }, place) => value === other[place].value);
}

/** A selection that stays as it is while its wheel offers it, and otherwise becomes what `choose` finds. */
export function keepSelected<T>(
  items: Signal<readonly QuiWheelItem<T>[]>,
  initial: T,
  choose: (items: readonly QuiWheelItem<T>[], lost: T) => QuiWheelItem<T> | undefined,
): WheelValue<T> {
  return linkedSignal<readonly QuiWheelItem<T>[], T | null | undefined>({
    source: items,
    computation: (offered, previous) => {
      const value = previous?.value ?? initial;
      return offered.some((item) => item.value === value) ? value : choose(offered, value)?.value;
    },
  });
}

export const firstItem = <T>(items: readonly QuiWheelItem<T>[]): QuiWheelItem<T> | undefined => items[0];

/** The end of the wheel that lies nearer to the number that is gone. */
export const nearestItem = (items: readonly QuiWheelItem<number>[], lost: number): QuiWheelItem<number> | undefined =>
  lost < items[0]?.value ? items[0] : items[items.length - 1];
