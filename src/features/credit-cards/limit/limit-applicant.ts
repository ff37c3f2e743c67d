import { map } from 'rxjs';

import type { Applicant } from '#features/lending/lending.types';
import { covers, type Sum } from '#shared/money/money';
import { ApplicationName } from '#shared/reference/application-name';

import { privateCreditCardLimit } from '../credit-cards.flow-names';
import type { CreditCardLimitFacade } from './credit-card-limit.facade';

const { flowName, steps } = privateCreditCardLimit;

/** False while one of them is unknown. */
const isMore = (sum: Sum, other: Sum): boolean => covers(sum, other) && !covers(other, sum);

/** How a higher limit passes the SIMAH check and the monthly expenses. */
export const limitApplicant = (
  facade: Pick<CreditCardLimitFacade, 'reLoadSelectedCardLimit' | 'selectedCard' | 'setNewLimitValue'>,
): Applicant => ({
  name: ApplicationName.CARD_LIMIT,
  texts: { refused: 'private.monthlyExpenses.refused.limit' },
  tokens: { eligibilityRequested: 'cclm01' },
  counter: { title: 'private.creditCardLimit.stepper', simah: 2, expenses: 3, to: 4 },
  limit: { current: facade.selectedCard.cardLimit, choose: (limit) => facade.setNewLimitValue(limit) },
  returnTo: { flowName, back: steps.increase, next: steps.summary },
  checkCreditRecord: () => facade.reLoadSelectedCardLimit().pipe(map(() => true)),
  // The bank may allow less than the card has. The slider would start there, and Continue would lower the limit.
  assess: (expenses) =>
    facade
      .reLoadSelectedCardLimit(expenses)
      .pipe(
        map(({ maximumLimit, minimumLimit }) =>
          isMore(maximumLimit, facade.selectedCard.cardLimit)
            ? { eligibleAmount: maximumLimit, minimum: minimumLimit?.value }
            : {},
        ),
      ),
});
