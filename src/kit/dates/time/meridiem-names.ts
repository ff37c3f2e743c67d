import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { MeridiemNames } from './clock';

/** The halves of the day in the current language; for the construction of a component. */
export function injectMeridiemNames(): () => MeridiemNames {
  const translate = inject(TranslateService);
  return () => ({
    AM: translate.instant('qui-component.timepicker.label-am'),
    PM: translate.instant('qui-component.timepicker.label-pm'),
  });
}
