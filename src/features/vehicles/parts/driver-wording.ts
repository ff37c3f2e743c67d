import { inject, Injectable } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { QuiDate, QuiUmmalquraDate } from '#kit/dates/values/date';
import { QuiDateService } from '#kit/dates/values/date.service';
import { readBankDay, writeBankDay } from '#shared/wording/bank-day';
import { Wording } from '#shared/wording/wording';

/** Shows the days of a driver's papers, which come in either calendar. */
@Injectable({ providedIn: 'root' })
export class DriverWording {
  private readonly dates = inject(QuiDateService);
  private readonly translate = inject(TranslateService);
  private readonly wording = inject(Wording);

  /** "15/02/1449" as on the papers themselves, or "5 Mar 2027". A text that is no date stays as it is. */
  day(value: QuiDate | string | null | undefined): string {
    const text = value instanceof QuiDate ? writeBankDay(value) : (value ?? '');
    const date = readBankDay(text, this.dates);
    if (!date) return text;
    return date instanceof QuiUmmalquraDate ? date.toString() : this.wording.date(writeBankDay(date));
  }

  /** The text of `key` with a day as its parameter `date`. */
  withDay(key: string, value: QuiDate | string | null | undefined, params: object = {}): string {
    return this.translate.instant(key, { ...params, date: this.day(value) });
  }
}
