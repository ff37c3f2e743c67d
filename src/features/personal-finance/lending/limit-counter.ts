import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { ApplicationName } from '#shared/reference/application-name';

import { MonthlyExpensesFacade } from './monthly-expenses.facade';

const places = { simah: 2, expenses: 3 };

/** Where a shared step stands on the way to a higher limit. The other applications have many pages, and no counter. */
export function limitCounter(step: keyof typeof places): string | undefined {
  if (inject(MonthlyExpensesFacade).applicant?.name !== ApplicationName.CARD_LIMIT) return undefined;
  const translate = inject(TranslateService);
  const title = translate.instant('private.creditCardLimit.stepper');
  return translate.instant('private.simahCheck.counter', { title, from: places[step], to: 4 });
}
