/*
 * Checks what becomes of an application that the customer gave up, once the bank has said whether
 * it accepts a new one. A stubbed API lists the same application in both cases and varies only the
 * answer to the initialize request.
 */
import { TestBed } from '@angular/core/testing';
import { firstValueFrom, of, throwError } from 'rxjs';

import { PersonalFinanceApplicationLmp } from '#api/records/personal-finance/applications';
import { LoanCalculatorInputLmp } from '#api/records/personal-finance/offers';
import { QuiLanguageService } from '#kit/services/language.service';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';

import { LmpPrivateApi } from './api/lmp-private.api';
import { PersonalFinanceFacade } from './personal-finance.facade';

it.each([
  ['accepts another', of(new LoanCalculatorInputLmp()), undefined],
  ['refuses another', throwError(() => ({ status: 400, json: { message: 'Not now.' } })), '7'],
])('an application that was given up while the bank %s', async (_case, answer$, pending) => {
  // APPROVAL is neither approved nor declined, so the application would count as pending if it
  // were not given up.
  const application = new PersonalFinanceApplicationLmp({ applicationNumber: '7', applicationStatus: 'APPROVAL' });
  const api = { getLoansGetPendingApplication: () => of(application), postLoansInitialize: () => answer$ };
  const facade = TestBed.configureTestingModule({
    providers: [
      { provide: LmpPrivateApi, useValue: api },
      [MenuOptionsFacade, QuiLanguageService].map((provide) => ({ provide, useValue: {} })),
    ],
  }).inject(PersonalFinanceFacade);
  // Must precede the check: otherwise the application is still under way and the initialize
  // request is not made.
  facade.giveUp(application);
  // A refusal arrives as a value, so this does not reject in the second case.
  await firstValueFrom(facade.checkMayApply());
  expect(facade.pendingPersonalFinanceApplication?.applicationNumber).toBe(pending);
});
