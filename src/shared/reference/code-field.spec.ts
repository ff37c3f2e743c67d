/*
 * Takes one field through `offerCodes`, with a list and then without one.
 */
import { TestBed } from '@angular/core/testing';

import { provideTestTexts } from '#kit/testing/test-texts';

import { codeField, offerCodes } from './code-field';

it('keeps an answer when nothing comes to choose from, and fails the load only for a field that is asked', () => {
  TestBed.configureTestingModule({ providers: [provideTestTexts()] });
  const field = TestBed.runInInjectionContext(() => codeField('Occupation'));
  offerCodes(field, [{ key: '64', description: 'Teacher' }], '64');
  expect(() => offerCodes(field, [])).toThrow();
  // The empty list makes `offerCodes` throw before it gets to assign `field.value`, so '64' from
  // the first call stands.
  expect(field.value).toBe('64');
  field.disabled = true;
  expect(() => offerCodes(field, [])).not.toThrow();
});
