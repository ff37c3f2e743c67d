/*
 * Checks which text the beneficiary dropdown shows: the nickname first, then the name, then the
 * account number, then the IBAN. Numbers are expected in groups of four with a no-break space
 * between them.
 */
import { TestBed } from '@angular/core/testing';

import { Beneficiary } from '#api/records/transfers/beneficiary';
import { provideTestTexts } from '#kit/testing/test-texts';

import { AccountDetailsFilterForm } from './account-details-filter-form.model';

it.each([
  [{ nickName: 'Ali', name: 'Ali Hassan', iban: 'SA03' }, 'Ali'],
  [{ nickName: '', name: 'Khalid Omar', iban: 'SA03' }, 'Khalid Omar'],
  [{ account: { number: '12345678' } }, '1234\u00a05678'],
  [{ iban: 'SA0399' }, 'SA03\u00a099'],
])('lists the beneficiary %j as "%s"', (beneficiary, text) => {
  TestBed.configureTestingModule({ providers: [provideTestTexts()] });
  // The form calls inject() in its field initializers, so it cannot be constructed outside this
  // context.
  const form = TestBed.runInInjectionContext(() => new AccountDetailsFilterForm());
  expect(form.beneficiaryId.resolveText(new Beneficiary(beneficiary))).toBe(text);
});
