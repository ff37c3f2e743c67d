import { map } from 'rxjs';

import type { Applicant } from '#features/lending/lending.types';

import { attributionTokens } from '../personal-finance.options';
import type { FinanceApplicationFacade } from './application.facade';

/** How either application for finance passes the SIMAH check, which is no more than a consent, and the monthly expenses. */
export const financeApplicant = (facade: FinanceApplicationFacade): Applicant => ({
  name: facade.type,
  texts: { refused: facade.words.notEligible, eligible: 'private.personalFinance.you_are_eligible.subtitle' },
  tokens: attributionTokens[facade.type],
  // The expenses count from the application's next calculation.
  assess: () =>
    facade
      .getPricing()
      .pipe(map(({ eligible, eligibleAmount }) => (eligible ? { eligibleAmount: eligibleAmount ?? {} } : {}))),
});
