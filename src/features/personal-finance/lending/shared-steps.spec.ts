/*
 * Tests the steps that several applications share, the SIMAH check and the monthly expenses, first
 * through their facades and then through their flows. The facade tests use a card applicant whose
 * answer each test can swap, and record the total that reaches it. The flow tests send one event
 * and compare the resulting stack of flows and the data handed over.
 */
import { TestBed } from '@angular/core/testing';
import { EMPTY, firstValueFrom, type Observable, of, throwError } from 'rxjs';

import { CardApplication, CreditCardLendingProgram } from '#api/records/credit-cards/applications';
import { startTestFlow } from '#core/flows/testing/flow-harness';
import { amountOf } from '#shared/money/money';
import { ApplicationName } from '#shared/reference/application-name';
import { CommonFacade } from '#shared/reference/common.facade';

import { privateMonthlyExpenses, privateSimahCheck } from '../personal-finance.flow-names';
import type { Applicant } from './lending.types';
import { MonthlyExpensesFacade } from './monthly-expenses.facade';
import { PrivateMonthlyExpensesFlow } from './monthly-expenses.flow';
import { SimahCheckFacade } from './simah-check.facade';
import { PrivateSimahCheckFlow } from './simah-check.flow';

const providers = [{ provide: CommonFacade, useValue: {} }];
/**
 * An approval is known by its limit, which becomes the eligible amount of 13,000 below.
 */
const approved = { applicationInformation: { approvedLimitMv: { value: 13_000 } } };
const rejected = { rejectErrorInformation: [{ description: 'No.' }] };

describe('a card application in the shared steps', () => {
  let facade: MonthlyExpensesFacade;
  // Read when checkApplicationStep is called, so a test sets it before asking and may replace it
  // between two requests.
  let answer$: Observable<CardApplication>;
  // The total that the last request carried, undefined when it was sent without one, as the SIMAH
  // check does.
  let declared: number | undefined;
  const answerWith = (creditCardCreateApplication: object) => of(new CardApplication({ creditCardCreateApplication }));

  beforeEach(() => {
    facade = TestBed.configureTestingModule({ providers }).inject(MonthlyExpensesFacade);
    facade.begin({
      name: ApplicationName.APPLY_CREDIT_CARD,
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
  });

  // The first two cases are answers, told apart by their rejection information. The last two are
  // failed requests: status 400 is a refusal and becomes false, while status 0 means that no
  // answer came and stays an error.
  it.each([
    ['an approval', answerWith(approved), true],
    ['a rejection', answerWith(rejected), false],
    ['a refused request', throwError(() => ({ status: 400 })), false],
    ['a lost connection', throwError(() => ({ status: 0 })), 'failed'],
  ])('takes %s for what it is', async (_case, given$, result) => {
    answer$ = given$;
    // The catch turns an error that gets through into the word 'failed', so that it can be
    // compared in the same table as true and false.
    expect(
      await firstValueFrom(TestBed.inject(SimahCheckFacade).checkApplicationSimahStep()).catch(() => 'failed'),
    ).toBe(result);
  });

  it('sends the total that is shown, and keeps no limit after a refusal', async () => {
    answer$ = answerWith(approved);
    // Follows the page: the stored total of 4000 + 2000 = 6000 is loaded and then passed on for
    // the assessment.
    await firstValueFrom(facade.assess(await firstValueFrom(facade.loadStoredTotal())));
    expect([declared, facade.eligibleAmount]).toEqual([6000, 13_000]);

    answer$ = answerWith(rejected);
    // Without an argument assess adds up the entries, here 1000.1 + 2500.2 = 3500.3. They are
    // changed in place because the facade owns the object.
    Object.assign(facade.entries, { food: 1000.1, housing: 2500.2 });
    await firstValueFrom(facade.assess());
    // The 13,000 of the earlier approval must be gone, or a refused customer would still carry an
    // eligible amount.
    expect([declared, facade.eligibleAmount]).toEqual([3500.3, undefined]);
  });

  it('leaves nothing to a finance that follows', async () => {
    facade.entries.food = 900;
    // Beginning another application has to clear both the entries and the stored total of the
    // card, since the facade outlives a single application.
    facade.begin({ name: ApplicationName.NEW_PF, getPricing: () => EMPTY });
    expect([facade.entries, await firstValueFrom(facade.loadStoredTotal())]).toEqual([{}, undefined]);
  });
});

// Confirm and cancel leave just the main flow, which receives the result. The other two replace
// the expenses with another flow, and the data checked is then what that flow was started with.
describe('leaving the monthly expenses', () => {
  it.each([
    ['confirm', ['main'], { expensesConfirmed: true }],
    ['cancel', ['main'], { expensesConfirmed: false }],
    ['back', ['main', 'simahCheck'], {}],
    ['credit_card_limit_next', ['main', 'creditCardLimit'], { step: 'summary' }],
  ])('by "%s"', async (name, stack, data) => {
    const flow = await startTestFlow(privateMonthlyExpenses, PrivateMonthlyExpensesFlow, {
      neighbours: ['simahCheck', 'creditCardLimit'],
    });
    await flow.send({ name });
    expect(flow.stack).toEqual(stack);
    expect(flow.data).toMatchObject(data);
  });
});

describe('the back button in the SIMAH check', () => {
  it.each([
    ['a new card', ApplicationName.APPLY_CREDIT_CARD, ['main'], { expensesConfirmed: false }],
    ['a higher limit', ApplicationName.CARD_LIMIT, ['main', 'creditCardLimit'], { step: 'increase' }],
  ])('returns to the application for %s', async (_case, name, stack, data) => {
    const flow = await startTestFlow(privateSimahCheck, PrivateSimahCheckFlow, {
      neighbours: ['creditCardLimit'],
      providers,
    });
    // A name is enough to tell the two card applications apart here, hence the cast. It is set
    // before the event is sent.
    TestBed.inject(MonthlyExpensesFacade).begin({ name } as Applicant);
    await flow.send({ name: 'back' });
    expect(flow.stack).toEqual(stack);
    expect(flow.data).toMatchObject(data);
  });
});
