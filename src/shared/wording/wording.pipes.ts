import { inject, Pipe, type PipeTransform } from '@angular/core';

import type { Amount } from '#api/records/common/amount';

import { type BankDate, Wording } from './wording';

// These pipes are impure because their result changes with the language.

/** "26 Dec 2026" or "15 Ramadan 1440 AH"; `bankDate: 'withTime'` adds the time. */
@Pipe({ name: 'bankDate', pure: false })
export class BankDatePipe implements PipeTransform {
  private readonly wording = inject(Wording);

  transform(value: BankDate, style?: 'withTime'): string {
    return style ? this.wording.dateTime(value) : this.wording.date(value);
  }
}

/** `booksKey | counted: 2` is "2 books". */
@Pipe({ name: 'counted', pure: false })
export class CountedPipe implements PipeTransform {
  private readonly wording = inject(Wording);

  transform(key: string, count: number | undefined, params?: Record<string, unknown>): string {
    return this.wording.counted(key, count, params);
  }
}

/** "340.00 SAR" with the unit in the customer's language, for a sentence or a button. */
@Pipe({ name: 'money', pure: false })
export class MoneyPipe implements PipeTransform {
  private readonly wording = inject(Wording);

  transform(amount: Pick<Amount, 'display' | 'currency'> | null | undefined): string {
    return this.wording.money(amount);
  }
}
