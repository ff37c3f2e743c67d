/*
 * Writes the date and time at the start of an ISO text in readable form.
 */
import { formatDate } from '@angular/common';
import { inject, Pipe, PipeTransform } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

/** 2021-05-09T14:30:00 as "9 May 2021 at 14:30", with the month in English in every language. */
@Pipe({ name: 'dateAndTimeFormat' })
export class DateAndTimeFormatPipe implements PipeTransform {
  private readonly translate = inject(TranslateService);

  transform(value: string | null | undefined): string | undefined {
    // Only five characters after the T are kept, so seconds and zone drop out and the hour is
    // never converted.
    const [, date, time] = /^(\d{4}-\d\d-\d\d)t(.{0,5})/i.exec(value ?? '') ?? [];
    // Text that doesn't match comes back unchanged; empty or null gives undefined.
    if (!date) return value || undefined;
    return `${formatDate(date, 'd MMM y', 'en-US')} ${this.translate.instant('common.at')} ${time}`;
  }
}
