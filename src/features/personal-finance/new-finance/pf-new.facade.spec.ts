/*
 * Checks how the finance facades price and file an application, with a stubbed bank that approves
 * each pricing and names a salary of 9000. The stub keeps the last request in priced, so a test
 * can look at both what was sent and what the facade made of the answer.
 */
import { TestBed } from '@angular/core/testing';
import { firstValueFrom, of } from 'rxjs';

import { PersonalFinanceApplicationLmp, PricingDetailsLmp } from '#api/records/personal-finance/applications';
import type { LoanCalculatorInputLmp } from '#api/records/personal-finance/offers';
import { TransactionalUtil } from '#core/records/transactional-util';
import { amountOf } from '#shared/money/money';

import { LmpPrivateApi } from '../api/lmp-private.api';
import { NewTopupApi, TopupApi } from '../api/topup.api';
import type { FinanceApplicationFacade } from '../application/application.facade';
import { PersonalFinanceFacade } from '../personal-finance.facade';
import { TopUpFacade } from '../top-up/top-up.facade';
import { PfNewFacade } from './pf-new.facade';

/**
 * Overwritten by each pricing, so read it after the request has been awaited.
 */
let priced: LoanCalculatorInputLmp;
/** The bank prices with a salary of its own. */
const postLoansCalculate = ({ body }: { body: LoanCalculatorInputLmp }) => {
  priced = body;
  return of(new PricingDetailsLmp({ eligible: true, salary: amountOf(9000) }));
};

/**
 * Builds the facade with the pricing call as its one working dependency. The empty objects merely
 * satisfy injection.
 */
function start<T extends FinanceApplicationFacade>(facade: new () => T): T {
  const providers = [
    { provide: LmpPrivateApi, useValue: { postLoansCalculate } },
    [NewTopupApi, PersonalFinanceFacade, TopupApi, TransactionalUtil].map((provide) => ({ provide, useValue: {} })),
  ];
  return TestBed.configureTestingModule({ providers }).inject(facade);
}

// The customer states 15,000 and the bank answers 9000. The stated salary is filed just for a new
// finance with a certificate; in the other two cases the bank's figure wins.
it.each([
  ['a new finance with a certificate', PfNewFacade, true, 15_000],
  ['a new finance without', PfNewFacade, false, 9000],
  ['a top-up', TopUpFacade, true, 9000],
])('%s is filed with its own salary', async (_case, type, withSalary, filed) => {
  const facade = start<FinanceApplicationFacade>(type);
  Object.assign(facade.application, { withSalary });
  facade.application.aboutYou.salary = 15_000;
  await firstValueFrom(facade.doPostLoansCalculateAboutYou());
  expect(facade.toRequest().salary?.value).toBe(filed);
});

// The installment is the amount divided by the months: 12,000 / 24 = 500, and 12,000 / 60 = 200
// when the declined application names no period.
it.each([
  ['the sum and the period of the first', { amount: amountOf(12_000), tenor: 24 }, '500.00 SAR'],
  ['60 months without a period', { amount: amountOf(12_000) }, '200.00 SAR'],
])('another try after a decline is priced like any application, with %s', async (_case, first, installment) => {
  const facade = start(PfNewFacade);
  facade.updateDataNewPfPushNotification(
    new PersonalFinanceApplicationLmp({ ...first, applicationNumber: '7', applicationStatus: 'DECLINED' }),
  );
  await firstValueFrom(facade.doPostLoansCalculate());
  // The minimum is 5000 and not the 12,000 of the declined application.
  expect(priced.minimumAmount?.json()).toEqual({ ...amountOf(5000).json(), customDisplay: '5,000.00 SAR' });
  expect(priced.installmentAmount?.customDisplay).toBe(installment);
  // The new try must not carry the number 7 of the declined application, nor count as resumed.
  expect([priced.applicationNumber, facade.application.isResumed]).toEqual([undefined, false]);
});

// An eligible amount of 0 bars another try, whereas a missing amount does not, so the two must not
// be treated alike.
it.each([
  [9000, true],
  [0, false],
  [undefined, true],
])('after a decline that names %s as the eligible amount, another try may go on: %s', async (value, mayGoOn) => {
  const facade = start(PfNewFacade);
  facade.updateDataNewPfPushNotification(
    new PersonalFinanceApplicationLmp({ applicationStatus: 'DECLINED', eligibleAmount: { value } }),
  );
  // The stubbed bank says eligible in all three cases, so the false for 0 comes from the facade
  // itself.
  expect((await firstValueFrom(facade.getPricing())).eligible).toBe(mayGoOn);
});
