import { TestBed } from '@angular/core/testing';

import { LoanCalculatorInputLmp } from '#api/records/personal-finance/offers';
import { provideTestTexts } from '#kit/testing/test-texts';
import { amountOf } from '#shared/money/money';

import { PfCalculatorFormModel } from './calculator-form.model';

function formFor(amount: number, tenor: number, isTopUp = false) {
  const input = new LoanCalculatorInputLmp({ amount: amountOf(amount), tenor });
  return TestBed.runInInjectionContext(() => new PfCalculatorFormModel(input, isTopUp));
}

describe('the calculator', () => {
  beforeEach(() => TestBed.configureTestingModule({ providers: [provideTestTexts()] }));

  it('spans the instalments from 60 months to 3', () => {
    const { min, max, value } = formFor(10_000, 60).installmentAmount;
    expect([min, max, value]).toEqual([166.67, 3333.33, 166.67]);
  });

  it.each([
    [10_000, 200, false, 50, '200.00'],
    [10_000, 100, false, 60, '100.00'],
    [10_000, 3333.33, false, 3, '3,333.33'],
    [100_000, 3000, true, 33, '3,030.30'],
    [100_000, 2790, true, 36, '2,790.00'],
  ])('%d at an instalment of %d (top-up: %s) takes %d months of %s', (amount, installment, isTopUp, months, shown) => {
    const form = formFor(amount, 36, isTopUp);
    form.installmentAmount.value = installment;
    expect([form.request.tenor, form.request.installmentAmount.display]).toEqual([months, shown]);
  });
});
