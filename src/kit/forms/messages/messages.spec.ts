/*
 * Renders the error list and the rule list on their own, with hand-made entries and error objects
 * in place of a field and its model. `showLines` turns either component into an array of its
 * visible lines, which the tests compare as a whole, so order and missing lines count too.
 */
import { Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';

import { provideTestTexts } from '#kit/testing/test-texts';

import { QuiValidatorEntry } from '../models/validation';
import { QuiErrorComponent } from './error.component';
import { QuiFormFieldSuccessComponent } from './success.component';

/**
 * The validator never runs here: only its name matters, which has to equal a key of the error
 * object. `more` is spread last and so overrides the defaults.
 */
const entry = (name: string, more: Partial<QuiValidatorEntry> = {}, resourceKey?: string): QuiValidatorEntry => ({
  type: 'error',
  function: { name, validatorFn: () => null, resourceKey },
  ...more,
});

function showLines(component: Type<unknown>, inputs: Record<string, unknown>): (string | undefined)[] {
  const texts = {
    'own.key': 'Own {{value}}',
    'qui-component.form.error-plain': 'Plain',
    'qui-component.form.error-other': 'Other',
  };
  // Has to come before `createComponent`, after which the test module can no longer be configured.
  TestBed.configureTestingModule({ providers: [provideTestTexts(texts)] });
  const fixture = TestBed.createComponent(component);
  Object.entries(inputs).forEach(([name, value]) => fixture.componentRef.setInput(name, value));
  fixture.detectChanges();
  const lines = (fixture.nativeElement as HTMLElement).querySelectorAll('qui-text');
  // The templates break their text over several lines and elements, so runs of whitespace are
  // collapsed to one space before comparing.
  return Array.from(lines, (line) => line.textContent?.trim().replace(/\s+/g, ' '));
}

describe('qui-error', () => {
  // Each row gives the case, the errors, the entries and the expected lines. A detail of null or
  // false leaves no default key, so the last row shows nothing, yet a custom key is taken before
  // that matters: false still gives "Own false".
  it.each([
    ['a check without an entry', { plain: true }, [], ['Plain']],
    [
      'a check whose entry has a key of its own',
      { plain: 5 },
      [entry('plain', { customResourceKey: 'own.key' })],
      ['Own 5'],
    ],
    [
      'that key even without a detail',
      { plain: false },
      [entry('plain', { customResourceKey: 'own.key' })],
      ['Own false'],
    ],
    ['a check whose function names another message', { plain: true }, [entry('plain', {}, 'other')], ['Other']],
    ['nothing for a check without a detail', { plain: null }, [entry('plain')], []],
  ])('shows %s', (_case, validationErrors, validationList, lines) => {
    expect(showLines(QuiErrorComponent, { validationErrors, validationList })).toEqual(lines);
  });

  it('adds the screen’s own texts as they are', () => {
    const validationErrors = { plain: true };
    // `own.key` does have a translation in the test texts, so seeing the bare key proves that it
    // was not looked up.
    expect(showLines(QuiErrorComponent, { validationErrors, customErrors: 'own.key' })).toEqual(['Plain', 'own.key']);
  });
});

describe('qui-form-field-success', () => {
  it('ticks off the rules that are met', () => {
    const validationList = [entry('a', { customResourceKey: 'Rule A' }), entry('b', { customResourceKey: 'Rule B' })];
    const validationErrors = { a: true };
    expect(showLines(QuiFormFieldSuccessComponent, { validationList, validationErrors })).toEqual([
      'Rule A Not yet met',
      'Rule B Done',
    ]);
  });
});
