import { writeDate } from '#core/ui/date-text';
import { readBankDate } from '#shared/wording/wording';

/** "14:30". A call that came without a time gets none. */
export const callTime = (dueDate = ''): string | undefined =>
  /\d[T ]\d/i.test(dueDate) ? writeDate(readBankDate(dueDate), 'HH:mm') : undefined;
