import { inject, Injectable } from '@angular/core';

import { QuiDate } from '#kit/dates/values/date';
import { QuiDateService } from '#kit/dates/values/date.service';

import { readBankDay, writeBankDay } from './bank-day';
import { Wording } from './wording';

/** Shows the days on the papers of a car and its drivers, which come in either calendar. */
@Injectable({ providedIn: 'root' })
export class DayWording {
  private readonly dates = inject(QuiDateService);
  private readonly wording = inject(Wording);

  /** "15 Safar 1449 AH" or "5 Mar 2027". A text that is no date stays as it is. */
  day(value: QuiDate | string | null | undefined): string {
    const text = value instanceof QuiDate ? writeBankDay(value) : (value ?? '');
    const date = readBankDay(text, this.dates);
    return date ? this.wording.date(writeBankDay(date)) : text;
  }
}
