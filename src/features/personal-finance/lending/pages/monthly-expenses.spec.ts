/*
 * Drives the monthly expenses page through the DOM for the two card applications, with the real
 * MonthlyExpensesFacade and stubs for the flow, the tracking and the reference data. Each test
 * hands an applicant to openFor, clicks through the page with the returned helper, and then checks
 * either the shown total or what was passed to the applicant and the flow.
 */
import { TestBed } from '@angular/core/testing';
import { EMPTY, of } from 'rxjs';

import { CreditCardLendingProgram } from '#api/records/credit-cards/applications';
import { CardLimit } from '#api/records/credit-cards/services';
import { ActiveFlow } from '#core/flows/active-flow';
import { provideTestTexts } from '#kit/testing/test-texts';
import { Attribution } from '#shared/application/attribution';
import { amountOf } from '#shared/money/money';
import { ApplicationName } from '#shared/reference/application-name';
import { CommonFacade } from '#shared/reference/common.facade';

import type { Applicant } from '../lending.types';
import { MonthlyExpensesFacade } from '../monthly-expenses.facade';
import { MonthlyExpensesComponent } from './monthly-expenses.component';

/**
 * Searches the whole document rather than the fixture. With no inner selector it returns the
 * marked element itself.
 */
const find = (testId: string, inside = '') =>
  document.querySelector<HTMLInputElement>(`[data-test=${testId}] ${inside}`)!;

async function openFor(applicant: Applicant) {
  const sendEvent = vi.fn();
  const stubs = [
    { provide: ActiveFlow, useValue: { sendEvent } },
    { provide: Attribution, useValue: { track: vi.fn() } },
    { provide: CommonFacade, useValue: {} },
  ];
  // The applicant has to be in the facade before the component is created, because the component
  // reads its name in a field initialiser.
  TestBed.configureTestingModule({ providers: [provideTestTexts(), stubs] })
    .inject(MonthlyExpensesFacade)
    .begin(applicant);
  const fixture = TestBed.createComponent(MonthlyExpensesComponent);
  await fixture.whenStable();
  // Waits for the fixture to settle after the click, so that the next lookup sees the updated
  // page.
  const click = async (testId: string, inside?: string) => {
    find(testId, inside).click();
    await fixture.whenStable();
  };
  return { click, sendEvent };
}

describe('the monthly expenses of a card', () => {
  it('shows a stored declaration until the customer edits it', async () => {
    const stored = new CreditCardLendingProgram({
      declaredCoreExpenses: amountOf(4000),
      declaredMonthlyObligations: amountOf(2000),
    });
    const { click } = await openFor({
      name: ApplicationName.APPLY_CREDIT_CARD,
      // Completes without an answer, as this test asks for no assessment.
      checkApplicationStep: () => EMPTY,
      getResponsibleLendingDetails: () => of(stored),
    });
    // The stored declaration adds up to 4000 + 2000 = 6000.
    expect(find('expenses-total').textContent).toContain('6,000.00');
    await click('expenses-edit');
    // Editing drops the stored total, and with no entries yet the sum is 0.
    expect(find('expenses-total', 'bdi').textContent).toBe('0.00');
  });

  it('hands the chosen limit back once both declarations are made', async () => {
    const setNewLimitValue = vi.fn();
    const limits = new CardLimit({ minimumLimit: amountOf(1000), maximumLimit: amountOf(30_000) });
    const { click, sendEvent } = await openFor({
      name: ApplicationName.CARD_LIMIT,
      cardLimit: amountOf(20_000),
      getLimits: () => of(limits),
      setNewLimitValue,
    });
    await click('next', 'button');
    const slider = find('limit-slider', 'input');
    // The slider takes its ends from the limits and starts at the present card limit of 20,000.
    expect([slider.min, slider.value, slider.max]).toEqual(['1000', '20000', '30000']);
    slider.value = '25000';
    // Setting the value from a script fires no input event, so it is sent by hand.
    slider.dispatchEvent(new Event('input'));
    await click('declare-1', 'input');
    await click('declare-2', 'input');
    await click('expenses-confirm', 'button');
    // The limit arrives as the number 25,000, although the slider holds it as a string.
    expect(setNewLimitValue).toHaveBeenCalledExactlyOnceWith(25_000);
    expect(sendEvent).toHaveBeenCalledExactlyOnceWith({ name: 'credit_card_limit_next' });
  });
});
