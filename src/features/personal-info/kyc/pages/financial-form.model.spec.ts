/*
 * Fills the financial form from a record without details and checks two things: the source of
 * wealth starts empty and invalid, and choosing "None" is written as a full set of flags like any
 * other choice.
 */
import { TestBed } from '@angular/core/testing';

import { CustomerKYCInformationDto } from '#api/records/personal-info/kyc';
import { provideTestTexts } from '#kit/testing/test-texts';

import { PersonalInfoEKYCFinancialFormModel } from './financial-form.model';

it('asks for a source of wealth that the bank does not have, and tells it of "None" as of any other', () => {
  TestBed.configureTestingModule({ providers: [provideTestTexts()] });
  // The model calls inject in a field initialiser, so it can be built only inside an injection
  // context.
  const form = TestBed.runInInjectionContext(() => new PersonalInfoEKYCFinancialFormModel());
  const record = new CustomerKYCInformationDto({ financialDetails: {} });
  const codes = [{ key: '1', description: 'One' }];
  // One code serves for all six lists, since the sources of wealth come from a constant and not
  // from here.
  const lists = { sources: codes, proofs: codes, amounts: codes, methods: codes, incomes: codes, incomeAmounts: codes };
  form.fill(record, lists);
  expect([form.sourceOfWealthDetails.value, form.sourceOfWealthDetails.getValid()]).toEqual([undefined, false]);

  form.sourceOfWealthDetails.value = 'additionalWealthNone';
  // The record had no source, so the choice counts as changed and all six flags are written.
  expect(form.changesTo(record, lists).financialDetails?.sourceOfWealthDetails).toEqual({
    additionalWealthNone: 'Y',
    additionalWealthTrade: 'N',
    additionalWealthInheritance: 'N',
    additionalWealthRealEstate: 'N',
    additionalWealthInvestment: 'N',
    additionalWealthOthers: 'N',
  });
});
