/*
 * Drives the rendered mobile field with simulated typing, pasting and deleting, and compares the
 * text in its input with the value kept in its model. Each test builds its own field through
 * `create`, either in the form that keeps the country code or in the one that does not.
 */
import { TestBed } from '@angular/core/testing';

import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { pasteText, pressBackspace, typeText } from '#kit/forms/testing/typing';
import { provideTestTexts } from '#kit/testing/test-texts';

import { MobileFieldComponent } from './mobile-field.component';
import { fullMobileRules, localMobileRules } from './mobile-number';

describe('a mobile number', () => {
  beforeEach(() => TestBed.configureTestingModule({ providers: [provideTestTexts()] }));

  // The rules and `isFull` must change together: the full rules demand 966 in front, which the
  // local format strips.
  function create(isFull = false) {
    const model = new QuiTextFieldModel({ validators: isFull ? fullMobileRules : localMobileRules });
    const fixture = TestBed.createComponent(MobileFieldComponent);
    fixture.componentRef.setInput('model', model);
    fixture.componentRef.setInput('isFull', isFull);
    fixture.detectChanges();
    return { model, input: fixture.nativeElement.querySelector('input') as HTMLInputElement };
  }

  it.each([
    '512345678',
    '0512345678',
    '966512345678',
    '+966 51 234 5678',
    '00966512345678',
    '+966 (0) 51-234-5678',
    '٠٥١٢٣٤٥٦٧٨',
    '\u2066+966 51 234 5678\u2069',
  ])('is understood, typed or pasted as %s', (text) => {
    for (const isFull of [false, true]) {
      for (const enter of [typeText, pasteText]) {
        const { input, model } = create(isFull);
        enter(input, text);
        expect([input.value, model.value]).toEqual(['51 234 5678', isFull ? '966512345678' : '512345678']);
        expect(model.getValid()).toBe(true);
      }
    }
  });

  // The ten digits left of 05123456789 stay ten and fail, and +971 51 234 5678 becomes
  // 966971512345678, which does not begin with 9665.
  it.each(['412345678', '51234567', '05123456789', '+971 51 234 5678'])(
    'is refused, and never cut to somebody else’s, for %s',
    (text) => {
      const { input, model } = create(true);
      pasteText(input, text);
      expect(model.getValid()).toBe(false);
    },
  );

  it('can be corrected and deleted', () => {
    const { input, model } = create(true);
    typeText(input, '0512345678');
    input.setSelectionRange(3, 3); // 51 |234 5678
    // The caret stands behind a gap, so the digit before the gap goes: 512345678 becomes 52345678,
    // regrouped as 52 345 678.
    pressBackspace(input);
    expect([input.value, model.value]).toEqual(['52 345 678', '96652345678']);
    input.setSelectionRange(0, input.value.length);
    pasteText(input, '5');
    pressBackspace(input);
    // With no digit left the 966 goes too, so an emptied field leaves an empty model.
    expect([input.value, model.value]).toEqual(['', '']);
  });
});
