import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { ApplicationName } from '#shared/reference/application-name';

import { MonthlyExpensesFacade } from './monthly-expenses.facade';

const counters = {
  [ApplicationName.APPLY_CREDIT_CARD]: { title: 'private.applyCreditCard.stepper', simah: 4, expenses: 5, to: 5 },
  [ApplicationName.CARD_LIMIT]: { title: 'private.creditCardLimit.stepper', simah: 2, expenses: 3, to: 4 },
};

/** Where a shared step stands in the application for a card or a higher limit. A finance counts its own pages only. */
export function cardCounter(step: 'simah' | 'expenses'): string | undefined {
  const name = inject(MonthlyExpensesFacade).applicant?.name;
  if (name !== ApplicationName.APPLY_CREDIT_CARD && name !== ApplicationName.CARD_LIMIT) return undefined;
  const translate = inject(TranslateService);
  const { title, [step]: from, to } = counters[name];
  return translate.instant('private.simahCheck.counter', { title: translate.instant(title), from, to });
}
