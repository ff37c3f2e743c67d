import { readDate, writeDate } from '#core/ui/date-text';

/** "14:30". A call that came without a time gets none. */
export const callTime = (dueDate = ''): string | undefined =>
  /\d\d:\d\d/.test(dueDate) ? writeDate(readDate(dueDate), 'HH:mm') : undefined;
