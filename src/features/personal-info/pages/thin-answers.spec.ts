/*
 * Checks that two pages pick their leading sentence by what the facade answers, including an empty
 * answer. Each row of the table gives a page, an answer and the expected text of the first
 * paragraph, and one test body renders them all against a stubbed facade.
 */
import type { Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { of } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import { provideTestTexts } from '#kit/testing/test-texts';

import { PersonalInfoFacade } from '../personal-info.facade';
import { PersonalInfoManageNationalAddressComponent } from './national-address.component';
import { PersonalInfoManageNationalIdComponent } from './national-id.component';

/**
 * The first text has a placeholder: an answer with numMaxAttempts 3 must give "Attempts allowed:
 * 3.", while an empty answer must lead to the text without a number.
 */
const texts = {
  'private.personalInfoManage.national_address.description': 'Tap Update. Attempts allowed: {{maxAttempts}}.',
  'private.personalInfoManage.national_address.description_without_number': 'Tap Update.',
  'private.personalInfoManage.national_id.description': 'Renewed your ID?',
  'private.personalInfoManage.national_id.up_to_date': 'We have the latest date.',
};

it.each<[Type<unknown>, object, string]>([
  [PersonalInfoManageNationalAddressComponent, { numMaxAttempts: 3 }, 'Tap Update. Attempts allowed: 3.'],
  [PersonalInfoManageNationalAddressComponent, {}, 'Tap Update.'],
  [PersonalInfoManageNationalIdComponent, { canUpdate: true }, 'Renewed your ID?'],
  [PersonalInfoManageNationalIdComponent, {}, 'We have the latest date.'],
])('%o leads with what it knows of %o', async (page, answer, lead) => {
  // One stub offers both load methods with the same answer, so the test body needn't know which
  // page it renders.
  const facade = { getKycidInformation$: () => of(answer), loadNationalAddress: () => of(answer) };
  TestBed.configureTestingModule({
    providers: [
      provideTestTexts(texts),
      { provide: ActiveFlow, useValue: {} },
      { provide: PersonalInfoFacade, useValue: facade },
    ],
  });
  const fixture = TestBed.createComponent(page);
  // The paragraph is read only after pending work and rendering have settled.
  await fixture.whenStable();
  expect((fixture.nativeElement as HTMLElement).querySelector('p')?.textContent.trim()).toBe(lead);
});
