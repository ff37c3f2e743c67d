import type { TranslateService } from '@ngx-translate/core';

import { readDate, writeDate } from '#core/ui/date-text';

/** "2.30 PM". A call that came without a time gets none. */
export function callTime(dueDate: string | undefined, translate: TranslateService): string | undefined {
  const date = dueDate && /\d\d:\d\d/.test(dueDate) ? readDate(dueDate) : undefined;
  if (!date) return undefined;
  const key = date.hours < 12 ? 'private.relationshipManager.landing.am' : 'private.relationshipManager.landing.pm';
  return translate.instant(key, { time: writeDate(date, 'h.mm') });
}
