/*
 * Checks that a fee of 0 is accepted but a missing one is refused, and what a missing transfer fee
 * means for customers with and without an account. The tests play the bank: they start a call on a
 * facade, wait until its HTTP request is out, and flush the answer by hand.
 */
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { firstValueFrom, type Observable } from 'rxjs';

import { Account } from '#api/records/accounts/account';
import { provideConnection } from '#core/http/provide-connection';
import { IncompleteAnswer } from '#core/http/response';
import { AutoLeaseFacade } from '#features/leases/leases.facade';
import { QuiDateRange } from '#kit/dates/values/date';
import { provideTestTexts } from '#kit/testing/test-texts';
import { readBankDay } from '#shared/wording/bank-day';

import { AutoLeaseDriverFacade } from './drivers/driver.facade';
import { OwnershipRequestFacade } from './ownership/ownership-request.facade';
import { transferFeeRows } from './ownership/pages/transfer-rows';
import { CarRegistrationFacade } from './registration/car-registration.facade';
import { CarRegistrationIssueType } from './registration/registration-draft';

// A fee of nothing would be shown, and another one taken.
it.each<[string, () => Observable<unknown>, object]>([
  [
    'a driver',
    () => TestBed.inject(AutoLeaseDriverFacade).addDriverGetFees(),
    { total: { value: 0, display: '0.00' } },
  ],
  [
    'a registration, also on the way back from the choice of a delivery without a price',
    () => {
      // The choice stays in the draft, so a delivery is still selected although the answer holds
      // no price for it. The load has to succeed all the same.
      const registration = TestBed.inject(CarRegistrationFacade);
      registration.draft.selectedRegistrationIssue.set(CarRegistrationIssueType.DELIVER_TO_ME);
      return registration.getFees();
    },
    { renewCarRegistrationFee: '0.00', renewCarRegistrationFeeVAT: '0.00' },
  ],
])('the fee of %s may be 0, but not missing', async (_service, load, free) => {
  // The loads in the table are functions because nothing may be injected before the providers are
  // set here.
  TestBed.configureTestingModule({ providers: [provideConnection(), provideHttpClientTesting(), provideTestTexts()] });
  const bank = TestBed.inject(HttpTestingController);
  TestBed.inject(AutoLeaseFacade).selectedLeaseAccount = new Account({ id: 0 });
  TestBed.inject(AutoLeaseDriverFacade).draft.autoLeaseDriverInfo.addDriverDates = new QuiDateRange(
    readBankDay('1448-08-01'),
    readBankDay('1448-09-01'),
  );
  // firstValueFrom subscribes at once, but the request may go out later. expectOne throws until
  // there is exactly one request, and waitFor tries again until it passes.
  const answerTo = async (body: object) => {
    const answer = firstValueFrom(load());
    await vi.waitFor(() => bank.expectOne(() => true).flush(body));
    return answer;
  };
  // Both lines run the same load. expectOne takes a request off the open ones, so the second call
  // meets only its own.
  await expect(answerTo(free)).resolves.toBeTruthy();
  await expect(answerTo({})).rejects.toBeInstanceOf(IncompleteAnswer);
});

it.each([
  ['an account, from which nothing is taken', [{ id: 0 }], true],
  ['no account, who pays it elsewhere first', [], false],
])('a transfer without a fee is open to who has %s', async (_customer, accounts, isOpen) => {
  TestBed.configureTestingModule({ providers: [provideConnection(), provideHttpClientTesting(), provideTestTexts()] });
  const bank = TestBed.inject(HttpTestingController);
  TestBed.inject(AutoLeaseFacade).selectedLeaseAccount = new Account({ id: 0 });
  const facade = TestBed.inject(OwnershipRequestFacade);
  // Success and failure are turned into true and false right away, so a rejection already has a
  // handler while the answers are still being flushed.
  const needs = firstValueFrom(facade.loadNeededDocuments()).then(
    () => true,
    () => false,
  );
  await vi.waitFor(() => bank.expectOne(({ url }) => url.includes('/accounts')).flush(accounts));
  // Only without an account is the fee requested at this stage, and an answer without it must make
  // the loading fail.
  if (!isOpen) await vi.waitFor(() => bank.expectOne(({ url }) => url.includes('/fees')).flush({}));
  expect(await needs).toBe(isOpen);

  // The review is loaded for both customers. Its answer holds a VAT amount but no fee, and then no
  // row may show a value, not even the VAT.
  const review = firstValueFrom(facade.loadOwnershipFees());
  await vi.waitFor(() =>
    bank.expectOne(({ url }) => url.includes('/fees')).flush({ ownerShipTransferFeesVAT: '75.00' }),
  );
  expect(transferFeeRows(await review).filter(({ value }) => value)).toEqual([]);
});
