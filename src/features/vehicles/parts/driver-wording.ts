import { inject, Injectable } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import type { QuiDate } from '#kit/dates/values/date';
import { DayWording } from '#shared/wording/day-wording';

/** Shows the days of a driver's papers, alone or in a sentence. */
@Injectable({ providedIn: 'root' })
export class DriverWording extends DayWording {
  private readonly translate = inject(TranslateService);

  /** The text of `key` with a day as its parameter `date`; empty without a day. */
  withDay(key: string, value: QuiDate | string | null | undefined, params: object = {}): string {
    return this.translate.instant(key, { ...params, date: this.day(value) || undefined });
  }
}
