/*
 * Runs the SIMAH check and the monthly expenses for made-up applicants, with the answer of the
 * credit check supplied by the test. The applicant goes in through MonthlyExpensesFacade.begin,
 * which has to come before the call or event under test, since the facade and the flow of the
 * check read it from there. Results are judged by the boolean answer, the kept entries, or the
 * stack and data of the flow.
 */
import { TestBed } from '@angular/core/testing';
import { firstValueFrom, of, throwError } from 'rxjs';

import { startTestFlow } from '#core/flows/testing/flow-harness';
import { ApplicationName } from '#shared/reference/application-name';
import { CommonFacade } from '#shared/reference/common.facade';

import { privateMonthlyExpenses, privateSimahCheck } from './lending.flow-names';
import type { Applicant } from './lending.types';
import { MonthlyExpensesFacade } from './monthly-expenses.facade';
import { PrivateMonthlyExpensesFlow } from './monthly-expenses.flow';
import { SimahCheckFacade } from './simah-check.facade';
import { PrivateSimahCheckFlow } from './simah-check.flow';

const providers = [{ provide: CommonFacade, useValue: {} }];
const waiting: Applicant = { name: ApplicationName.NEW_PF, texts: { refused: '' }, assess: () => of({}) };
/**
 * Both steps belong to creditCardLimit: Back from the SIMAH check resumes it at "increase", going
 * on from the expenses at "summary".
 */
const returnTo = { flowName: 'creditCardLimit', back: 'increase', next: 'summary' };
const makingWay: Applicant = { ...waiting, name: ApplicationName.CARD_LIMIT, returnTo };

it.each([
  ['an approval', of(true), true],
  ['a rejection', of(false), false],
  ['no check at all', undefined, true],
  ['a refused request', throwError(() => ({ status: 400 })), false],
  ['a lost connection', throwError(() => ({ status: 0 })), 'failed'],
])('the SIMAH check takes %s for what it is', async (_case, answer$, result) => {
  // For the undefined row checkCreditRecord itself stays undefined, so the facade falls back to
  // true.
  TestBed.configureTestingModule({ providers })
    .inject(MonthlyExpensesFacade)
    .begin({ ...waiting, checkCreditRecord: answer$ && (() => answer$) });
  const check$ = TestBed.inject(SimahCheckFacade).checkApplicationSimahStep();
  // Status 400 has to arrive as the value false, status 0 as an error, which the catch makes
  // visible as 'failed'.
  expect(await firstValueFrom(check$).catch(() => 'failed')).toBe(result);
});

it('keeps the typed expenses for the same kind of application only', () => {
  const facade = TestBed.configureTestingModule({ providers }).inject(MonthlyExpensesFacade);
  facade.begin(waiting);
  facade.entries.food = 900;
  // A copy with the same name shows that the entries do not hang on the identity of the object.
  facade.begin({ ...waiting });
  expect(facade.entries).toEqual({ food: 900 });
  facade.begin(makingWay);
  expect(facade.entries).toEqual({});
});

describe('leaving the shared steps', () => {
  const neighbours = ['simahCheck', 'creditCardLimit'];

  it.each([
    ['confirm', ['main'], { expensesConfirmed: true }],
    ['cancel', ['main'], { expensesConfirmed: false }],
    ['back', ['main', 'simahCheck'], {}],
    ['credit_card_limit_next', ['main', 'creditCardLimit'], { step: 'summary' }],
  ])('at the monthly expenses by "%s"', async (name, stack, data) => {
    const flow = await startTestFlow(privateMonthlyExpenses, PrivateMonthlyExpensesFlow, { neighbours, providers });
    TestBed.inject(MonthlyExpensesFacade).begin(makingWay);
    await flow.send({ name });
    expect(flow.stack).toEqual(stack);
    expect(flow.data).toMatchObject(data);
  });

  it.each([
    ['that waits below', waiting, ['main'], { expensesConfirmed: false }],
    ['that has made way', makingWay, ['main', 'creditCardLimit'], { step: 'increase' }],
  ])('at the SIMAH check by Back, to an application %s', async (_case, applicant, stack, data) => {
    // Where the application has made way, the check must be gone from the stack and
    // creditCardLimit stand in its place.
    const flow = await startTestFlow(privateSimahCheck, PrivateSimahCheckFlow, {
      neighbours: ['creditCardLimit'],
      providers,
    });
    TestBed.inject(MonthlyExpensesFacade).begin(applicant);
    await flow.send({ name: 'back' });
    expect(flow.stack).toEqual(stack);
    expect(flow.data).toMatchObject(data);
  });
});
