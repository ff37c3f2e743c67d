/*
 * Words the page counter of a shared step: counter { simah: 2, to: 4 } gives 2 and 4 to the
 * translation. Call it in an injection context, since it injects.
 */
import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { MonthlyExpensesFacade } from './monthly-expenses.facade';

/** "Card limit • 2 of 4", for an application that counts its pages. */
export function stepCounter(step: 'simah' | 'expenses'): string | undefined {
  const counter = inject(MonthlyExpensesFacade).applicant?.counter;
  if (!counter) return undefined;
  const translate = inject(TranslateService);
  const title = translate.instant(counter.title);
  return translate.instant('private.simahCheck.counter', { title, from: counter[step], to: counter.to });
}
