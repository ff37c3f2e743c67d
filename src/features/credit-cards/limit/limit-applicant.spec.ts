/*
 * Checks when limitApplicant offers a higher limit: only if the bank's maximum lies above the
 * card's limit, and not if that limit is unknown.
 */
import { firstValueFrom, of } from 'rxjs';

import { Card } from '#api/records/credit-cards/card';
import { CardLimit } from '#api/records/credit-cards/services';
import type { MonthlyExpenses } from '#features/lending/lending.types';
import { amountOf } from '#shared/money/money';

import { limitApplicant } from './limit-applicant';

describe('the application for a higher limit', () => {
  it.each([
    [20_000, 12_000, undefined],
    [20_000, 20_000, undefined],
    [20_000, 20_100, 20_100],
    [undefined, 20_100, undefined],
  ])('on a card with a limit of %s, of which the bank allows %d, offers %s', async (value, most, offered) => {
    const applicant = limitApplicant({
      selectedCard: new Card({ cardLimit: { value } }),
      // The stub answers the same whatever the expenses are, which is why an empty object is
      // enough for them below.
      reLoadSelectedCardLimit: () => of(new CardLimit({ minimumLimit: amountOf(1000), maximumLimit: amountOf(most) })),
      setNewLimitValue: () => undefined,
    });
    const { eligibleAmount } = await firstValueFrom(applicant.assess({} as MonthlyExpenses));
    expect(eligibleAmount?.value).toBe(offered);
  });
});
