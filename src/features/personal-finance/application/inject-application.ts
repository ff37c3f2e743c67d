import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';

import { PfNewFacade } from '../new-finance/pf-new.facade';
import { TOP_UP_FLOWS } from '../personal-finance.flow-names';
import { TopUpFacade } from '../top-up/top-up.facade';
import type { FinanceApplicationFacade } from './application.facade';
import type { CountedPage } from './application.types';

/** The facade of the application on screen. The dashboard's calculator begins a new finance. */
export const injectApplication = (): FinanceApplicationFacade =>
  inject(ActiveFlow).getName() === TOP_UP_FLOWS.flowName ? inject(TopUpFacade) : inject(PfNewFacade);

/** The small title of a page: "Top-up • 2 of 7". */
export function pageCounter(page: CountedPage): string {
  const { application, pageCounts, words } = injectApplication();
  const translate = inject(TranslateService);
  const title: string = translate.instant(words.header);
  const { [page]: from, to } = pageCounts;
  return from && !application.isResumed ? `${title} • ${translate.instant(words.fromTo, { from, to })}` : title;
}
