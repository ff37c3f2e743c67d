/*
 * Adapts the card application to the interface of the shared lending steps, so that they can check
 * and assess it without knowing about cards. Both checks go through `checkApplicationStep`, and
 * their answers are read with `rejectionOf`.
 */
import { map } from 'rxjs';

import type { CardApplication, RejectErrorInformation } from '#api/records/credit-cards/applications';
import type { Applicant, Assessment } from '#features/lending/lending.types';
import { amountOf, sumOf } from '#shared/money/money';
import { ApplicationName } from '#shared/reference/application-name';

import type { ApplyCreditCardFacade } from './apply-credit-card.facade';

/**
 * Of several rejections the first one counts. Undefined means that there is none, also when parts
 * of the answer are absent.
 */
export const rejectionOf = ({ creditCardCreateApplication }: CardApplication): RejectErrorInformation | undefined =>
  creditCardCreateApplication?.rejectErrorInformation?.[0];

/** How the application for a new card passes the SIMAH check and the monthly expenses. */
export const cardApplicant = (
  facade: Pick<ApplyCreditCardFacade, 'checkApplicationStep' | 'getResponsibleLendingDetails'>,
): Applicant => ({
  name: ApplicationName.APPLY_CREDIT_CARD,
  texts: { refused: 'private.monthlyExpenses.refused.card', amount: 'private.monthlyExpenses.lorem_short' },
  checkCreditRecord: () => facade.checkApplicationStep('SIMAH').pipe(map((answer) => !rejectionOf(answer))),
  // One stored amount is enough for a sum. With neither, the result is undefined, which tells
  // "nothing stored" from a total of zero.
  loadStoredTotal: () =>
    facade.getResponsibleLendingDetails().pipe(
      map((stored) => [stored?.declaredCoreExpenses, stored?.declaredMonthlyObligations]),
      map((sums) => (sums.some(Boolean) ? sumOf(sums) : undefined)),
    ),
  assess: ({ total }) => facade.checkApplicationStep('RLEND', amountOf(total)).pipe(map(assessmentOf)),
});

function assessmentOf(answer: CardApplication): Assessment {
  const rejection = rejectionOf(answer);
  const limit = answer.creditCardCreateApplication?.applicationInformation?.approvedLimitMv?.value;
  // A limit of exactly 0 is a refusal too, even without a rejection; its description is then
  // undefined. A limit that is absent passes on to the next line as eligible.
  if (rejection || limit === 0) return { refusal: rejection?.description };
  return { eligibleAmount: limit ? amountOf(limit) : {} };
}
