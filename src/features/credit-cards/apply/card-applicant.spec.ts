/*
 * Tests how a card application answers the shared lending steps: the credit check, the stored
 * total and the assessment. One applicant is built over a stub that returns whatever `answer$`
 * holds and notes the total it was sent. The last test puts the real `MonthlyExpensesFacade` in
 * between, so that the amounts are followed through both.
 */
import { TestBed } from '@angular/core/testing';
import { firstValueFrom, type Observable, of } from 'rxjs';

import { CardApplication, CreditCardLendingProgram } from '#api/records/credit-cards/applications';
import type { MonthlyExpenses } from '#features/lending/lending.types';
import { MonthlyExpensesFacade } from '#features/lending/monthly-expenses.facade';
import { amountOf } from '#shared/money/money';
import { CommonFacade } from '#shared/reference/common.facade';

import { cardApplicant } from './card-applicant';

const answerWith = (creditCardCreateApplication: object) => of(new CardApplication({ creditCardCreateApplication }));
const approved$ = answerWith({ applicationInformation: { approvedLimitMv: { value: 13_000 } } });
const rejected$ = answerWith({ rejectErrorInformation: [{ description: 'No.' }] });

describe('the application for a card in the shared steps', () => {
  let answer$: Observable<CardApplication>;
  let declared: number | undefined;
  const applicant = cardApplicant({
    // Reads `answer$` when it is called, not when the applicant is built, so a test has to set it
    // before each call that should answer differently.
    checkApplicationStep: (_step, total) => {
      declared = total?.value;
      return answer$;
    },
    getResponsibleLendingDetails: () =>
      of(
        new CreditCardLendingProgram({
          declaredCoreExpenses: amountOf(4000),
          declaredMonthlyObligations: amountOf(2000),
        }),
      ),
  });

  it('ends at the SIMAH check when the bank rejects it there', async () => {
    answer$ = approved$;
    // The `!` is there because the method is optional in the applicant's type.
    expect(await firstValueFrom(applicant.checkCreditRecord!())).toBe(true);
    answer$ = rejected$;
    expect(await firstValueFrom(applicant.checkCreditRecord!())).toBe(false);
  });

  it('is eligible also when the bank leaves the limit open', async () => {
    answer$ = answerWith({ applicationInformation: {} });
    // An empty object stands for "eligible, limit unknown", which differs from a refusal.
    expect(await firstValueFrom(applicant.assess({} as MonthlyExpenses))).toEqual({ eligibleAmount: {} });
  });

  it('sends the total that is shown, and keeps no limit after a refusal', async () => {
    const facade = TestBed.configureTestingModule({
      providers: [{ provide: CommonFacade, useValue: {} }],
    }).inject(MonthlyExpensesFacade);
    facade.begin(applicant);
    answer$ = approved$;
    await firstValueFrom(facade.assess(await firstValueFrom(facade.loadStoredTotal())));
    // The stored amounts add up: 4000 + 2000 = 6000 is sent, and the approved 13,000 is kept.
    expect([declared, facade.eligibleAmount]).toEqual([6000, 13_000]);

    answer$ = rejected$;
    // Fractions are used on purpose of the exact comparison below: 1000.1 + 2500.2 has to arrive
    // as 3500.3, without a floating-point remainder.
    Object.assign(facade.entries, { food: 1000.1, housing: 2500.2 });
    expect(await firstValueFrom(facade.assess())).toEqual({ refusal: 'No.' });
    // The 13,000 from the first assessment must be gone, or a refused customer would still see a
    // limit.
    expect([declared, facade.eligibleAmount]).toEqual([3500.3, undefined]);
  });
});
