/*
 * Runs the expenses page against the real facade, with the flow, the attribution and the common
 * facade replaced by stubs. Each test describes an applicant, opens the page for it and clicks
 * through by test id. The cases cover a stored total, an open sum and a chosen limit.
 */
import { TestBed } from '@angular/core/testing';
import { of } from 'rxjs';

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
 * With inside, looks for a descendant of the marked element; without it, returns that element
 * itself. The assertion hides a null, so a wrong id shows up only where the result is used.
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
  // The applicant has to be set before the component is created, because the component reads it
  // while its fields are initialised.
  TestBed.configureTestingModule({ providers: [provideTestTexts(), stubs] })
    .inject(MonthlyExpensesFacade)
    .begin(applicant);
  const fixture = TestBed.createComponent(MonthlyExpensesComponent);
  await fixture.whenStable();
  // Waits after the click, so the next lookup sees the updated page.
  const click = async (testId: string, inside?: string) => {
    find(testId, inside).click();
    await fixture.whenStable();
  };
  return { click, sendEvent };
}

describe('the monthly expenses of a card', () => {
  it('shows a stored declaration until the customer edits it', async () => {
    const { click } = await openFor({
      name: ApplicationName.APPLY_CREDIT_CARD,
      texts: { refused: '' },
      // There are no typed entries, so the page starts out viewing this total.
      loadStoredTotal: () => of(6000),
      assess: () => of({}),
    });
    expect(find('expenses-total').textContent).toContain('6,000.00');
    await click('expenses-edit');
    // Editing drops the stored 6,000, and the sum of the empty fields is 0.
    expect(find('expenses-total', 'bdi').textContent).toBe('0.00');
  });

  it('shows no sum where the bank leaves it open, and goes on', async () => {
    const { click, sendEvent } = await openFor({
      name: ApplicationName.APPLY_CREDIT_CARD,
      texts: { refused: '' },
      // Present but without a value: eligible, with the sum left open. An empty answer would open
      // the refusal instead.
      assess: () => of({ eligibleAmount: {} }),
    });
    await click('next', 'button');
    expect(document.querySelector('app-eligible-amount .figure')).toBeNull();
    await click('declare-1', 'input');
    await click('declare-2', 'input');
    await click('expenses-confirm', 'button');
    // This applicant has no returnTo, so the plain confirm event is expected.
    expect(sendEvent).toHaveBeenCalledExactlyOnceWith({ name: 'confirm' });
  });

  it('hands the chosen limit back once both declarations are made', async () => {
    const choose = vi.fn();
    const { click, sendEvent } = await openFor({
      name: ApplicationName.CARD_LIMIT,
      texts: { refused: '' },
      limit: { current: amountOf(20_000), choose },
      returnTo: { flowName: 'creditCardLimit', back: '', next: '' },
      // Together with the current limit of 20,000 this fixes the slider: from 1,000 to 30,000,
      // starting at 20,000.
      assess: () => of({ eligibleAmount: amountOf(30_000), minimum: 1000 }),
    });
    await click('next', 'button');
    const slider = find('limit-slider', 'input');
    expect([slider.min, slider.value, slider.max]).toEqual(['1000', '20000', '30000']);
    slider.value = '25000';
    // Setting the value from a script fires no event, so the model would not learn of 25,000
    // without this one.
    slider.dispatchEvent(new Event('input'));
    await click('declare-1', 'input');
    await click('declare-2', 'input');
    await click('expenses-confirm', 'button');
    expect(choose).toHaveBeenCalledExactlyOnceWith(25_000);
    expect(sendEvent).toHaveBeenCalledExactlyOnceWith({ name: 'credit_card_limit_next' });
  });
});
