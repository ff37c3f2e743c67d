/*
 * Checks what all field models share, then what single kinds add: cleaning of texts, number
 * limits, complete codes, options and steps. The models are built directly, without a component,
 * and fed through their value, their control or a stream. Computed signals stand in for a view:
 * they cache, so they show a new result only if the model told them of the change. Arrays collect
 * what the streams announce, which proves how often and in which order that happens.
 */
import { computed } from '@angular/core';
import { NEVER, of, Subject } from 'rxjs';

import { QuiBaseFieldModel } from './base-field.model';
import { CharacterRule } from './characters';
import { QuiCheckboxFieldModel } from './checkbox-field.model';
import { QuiOtpFieldModel, QuiPinCodeFieldModel } from './code-field.model';
import { QuiNumberFieldModel, QuiNumberFieldModelParams } from './number-field.model';
import { QuiValidators } from './qui-validators';
import { QuiRadioFieldModel } from './radio-field.model';
import { QuiDropdownFieldModel } from './select-field.models';
import { QuiSliderFieldModel } from './slider-field.model';
import { QuiPasswordFieldModel, QuiTextFieldModel } from './text-field.model';

describe('every field model', () => {
  it('keeps what a subclass declares as a class field, and uses it from the first value on', () => {
    class CentsFieldModel extends QuiNumberFieldModel {
      /**
       * Not there yet while the base constructor runs. A conversion at that time would multiply by
       * undefined and put 'NaN' into the control.
       */
      private readonly factor = 100;
      readonly note = 'kept';
      constructor(params: QuiNumberFieldModelParams) {
        super(params);
      }
      protected override toControl(value: number | undefined): string {
        return String((value ?? 0) * this.factor);
      }
    }
    const model = new CentsFieldModel({ defaultValue: 1, value$: of(3) });
    // 3 * 100: the stream's value wins over the default, which would have given '100'.
    expect(model.control.value).toBe('300');
    expect(model.note).toBe('kept');
  });

  it('refreshes what reads it, whatever changes', () => {
    const label$ = new Subject<string>();
    const model = new QuiTextFieldModel({ label: label$, validators: [QuiValidators.required] });
    const view = computed(() => [model.label, model.value, model.disabled, model.getValid(), model.hasErrorsToView()]);
    // Already not valid, as the required text is empty, but there is no error to view until errors
    // are asked for.
    expect(view()).toEqual(['', '', false, false, false]);
    label$.next('Name');
    model.showErrorsInView();
    expect(view()).toEqual(['Name', '', false, false, true]);
    // Without an announcement the view must still refresh: only listeners are spared, not readers.
    model.setValueNoEmit('Noura');
    expect(view()).toEqual(['Name', 'Noura', false, true, false]);
    model.control.setValue('');
    model.disabled = true;
    // A disabled field counts as valid and shows no errors, although it is empty and required.
    expect(view()).toEqual(['Name', '', true, true, false]);
  });

  it('shows a fresh value to whoever hears of it', () => {
    const model = new QuiNumberFieldModel();
    const doubled = computed(() => (model.value ?? 0) * 2);
    const heard: number[] = [];
    // Reading it here fills the cache with 0. If the model announced the value before updating its
    // signal, the listener below would hear 0 and not 8.
    expect(doubled()).toBe(0);
    model.valueChange$.subscribe(() => heard.push(doubled()));
    model.value = 4;
    expect(heard).toEqual([8]);
  });

  it('takes over a value that its stream gives before anyone has looked at the field', () => {
    const value$ = new Subject<string>();
    const model = new QuiTextFieldModel({ value$, defaultValue: 'old' });
    // Nobody has read the model yet, so the default 'old' must not come back over this value at
    // the first read.
    value$.next('new');
    expect(model.value).toBe('new');
    // From here on the stream has no say: 'late' is ignored and the last value stays.
    model.dispose();
    value$.next('late');
    expect(model.value).toBe('new');
  });

  it('shows the screen’s own errors at all times and others when asked', () => {
    const model = new QuiTextFieldModel({ validators: [QuiValidators.required] });
    expect(model.hasErrorsToView()).toBe(false);
    // Shown without showErrorsInView, unlike the required error that the empty field has all
    // along.
    model.customErrors = 'This name is taken';
    expect(model.hasErrorsToView()).toBe(true);
    model.customErrors = '';
    expect(model.hasErrorsToView()).toBe(false);
    model.showErrorsInView();
    expect(model.getErrorsToView()).toEqual({ required: true });
    model.resetField();
    // Null means that errors are not asked for; an empty object means that they are, but there is
    // nothing to tell.
    expect(model.getErrorsToView()).toBeNull();
  });

  it('leaves rules that have a checklist of their own out of the error messages', () => {
    // The type 'success' keeps a rule out of the messages but not out of the verdict: 'abc' has no
    // digit, so the field is not valid, and only getItemErrors names the rule.
    const rule = { type: 'success', function: QuiValidators.includeDigits(1) } as const;
    const model = new QuiPasswordFieldModel({ validators: [QuiValidators.required, rule], defaultValue: 'abc' });
    model.showErrorsInView();
    expect(model.getValid()).toBe(false);
    expect(model.getErrorsToView()).toEqual({});
    expect(model.getItemErrors()).toHaveProperty('includeDigits');
  });

  it('tells apart: reset to the default, and cleared', () => {
    const model = new QuiTextFieldModel({ defaultValue: 'SAR' });
    model.value = 'USD';
    model.resetValue();
    expect(model.value).toBe('SAR');
    // Clearing goes to the empty value of the kind of field, whatever the default is.
    model.clear();
    expect([model.value, model.getIsEmpty()]).toEqual(['', true]);
  });
});

describe('QuiTextFieldModel', () => {
  const { onlyNumbers } = QuiValidators;

  // Each row holds the checks, the expected input type, the typed text and what is left of it.
  // With two checks the earlier one in characterSets gives the input type: mfa before onlyNumbers,
  // phoneNumber before alphaNumeric. A plus survives only at the start of a phone number. The
  // emoji row keeps both blanks, the Arabic digit, as that set converts nothing, and "#1", as a #
  // is part of an emoji only with a keycap mark.
  it.each<[CharacterRule[], string, string, string]>([
    [['mfa', 'onlyNumbers'], 'mFA', '١٢a3', '123'],
    [['phoneNumber', 'alphaNumeric'], 'phoneNumber', '(050) 123-4567', '0501234567'],
    [['phoneNumber'], 'phoneNumber', '+966 (50) 123-4567', '+966501234567'],
    [['onlyNumbers'], 'onlyNumber', ' 10 223-x', '10223'],
    [['alphaNumeric'], 'alphaNumeric', 'King Fahd Rd. ٧', 'King Fahd Rd 7'],
    [['alphaNumeric'], 'alphaNumeric', 'شارع العليا!', 'شارع العليا'],
    [['noEmojis'], 'default', 'Rent 🏠👩‍❤️‍👨 ٣ #1', 'Rent  ٣ #1'],
    [['iban'], 'default', 'sa44 2000-0001 2345 6789 1234', 'SA4420000001234567891234'],
    [[], 'default', 'a-١🏠', 'a-١🏠'],
  ])('with %o takes the input type %s and turns "%s" into "%s"', (names, inputType, typed, kept) => {
    const model = new QuiTextFieldModel({ validators: names.map((name) => QuiValidators[name]) });
    expect([model.inputType, model.clean(typed)]).toEqual([inputType, kept]);
  });

  it('announces a new input type once', () => {
    const model = new QuiTextFieldModel({ validators: [onlyNumbers] });
    const changes: unknown[] = [];
    model.modelChange$.subscribe((change) => change && changes.push(change));
    // Without the number check the type falls from 'onlyNumber' to 'default'. The required check
    // below leaves it there, so nothing more is announced.
    model.validators = [];
    model.validators = [QuiValidators.required];
    expect(changes).toEqual([{ inputType: 'default' }]);
  });

  it('leaves out the blanks around a text that must have none', () => {
    const model = new QuiTextFieldModel({ validators: [QuiValidators.required, QuiValidators.trimmed] });
    model.control.setValue(' noura@example.com ');
    expect(model.value).toBe('noura@example.com');
  });

  it('reports clean texts only, each once', () => {
    const model = new QuiTextFieldModel({ validators: [onlyNumbers] });
    const heard: string[] = [];
    model.valueChange$.subscribe((value) => heard.push(value));
    // '1a' brings no report and the '1' after it repeats the last one heard, so four writes make
    // two reports.
    ['1', '1a', '1', '12'].forEach((text) => model.control.setValue(text));
    expect(heard).toEqual(['1', '12']);
  });
});

describe('QuiNumberFieldModel', () => {
  // An unreadable text gives undefined and not NaN, and '0' must not pass for an empty field.
  it.each([
    ['12.50', 12.5],
    ['', undefined],
    ['abc', undefined],
    ['0', 0],
  ])('reads "%s" as %s', (text, value) => {
    const model = new QuiNumberFieldModel();
    model.control.setValue(text);
    expect(model.value).toBe(value);
  });

  it('minds its limits from the moment they are set, 0 included', () => {
    const model = new QuiNumberFieldModel({ minNumber: 0, maxNumber: 10 });
    // The comma writes the value first and then gives the verdict on it.
    const isValid = (value: number) => ((model.value = value), model.getValid());
    expect([isValid(-1), isValid(0), isValid(10), isValid(11)]).toEqual([false, true, true, false]);
    // NaN lifts the limit, so the 11 written last becomes valid. It is still there when the
    // minimum rises to 12 below.
    model.maxNumber = Number('none');
    expect(model.getValid()).toBe(true);
    model.minNumber = 12;
    expect(model.getItemErrors()).toEqual({ minNumber: { limit: 12, shownLimit: '12', actual: 11 } });
  });

  it('keeps its decimals when told no number', () => {
    const model = new QuiNumberFieldModel({ decimals: 2 });
    // NaN again, but here the old setting stays, as there is no such thing as a field without
    // decimals to fall back on.
    model.decimals = Number('two');
    expect(model.decimals).toBe(2);
  });
});

describe('the other kinds', () => {
  it('a code is valid when all its digits are there', () => {
    // A length of 0 counts as none given, so the code needs 4 digits. Even without a required
    // check an empty one is not valid.
    const model = new QuiOtpFieldModel({ pinCodeLength: 0 });
    const isValid = (code: string) => ((model.value = code), model.getValid());
    expect([isValid(''), isValid('123'), isValid('1234')]).toEqual([false, false, true]);
    // The new length renews the check, so the '1234' still in the field is now two digits short.
    model.pinCodeLength = 6;
    expect(model.getValid()).toBe(false);
    expect(new QuiPinCodeFieldModel().viewPinCodeToggle).toBe(true);
  });

  it('a check box is true or false whatever is written', () => {
    // The cast takes away the boolean type, so that texts and undefined can be written.
    const model = new QuiCheckboxFieldModel() as QuiBaseFieldModel;
    const read = (value: unknown) => ((model.value = value), model.value);
    expect([read('yes'), read(''), read(undefined)]).toEqual([true, false, false]);
  });

  it('a drop-down finds the chosen option by the content of its value', async () => {
    const data = [
      { id: { bank: 1 }, name: 'A' },
      { id: { bank: 2 }, name: 'B' },
    ];
    const model = new QuiDropdownFieldModel({ data, valueGetter: ({ id }) => id, textGetter: ({ name }) => name });
    // A new object, not the one in the list: a comparison by identity would find nothing.
    model.value = { bank: 2 };
    expect(await model.getSelectedItem()).toBe(data[1]);
    model.setData([]);
    expect(await model.getSelectedItem()).toBeUndefined();
    expect(await new QuiDropdownFieldModel().getSelectedItem()).toBeUndefined();
  });

  it('a radio group gives its options also to a late listener', () => {
    const data$ = new Subject<{ text: string; value: number }[]>();
    const model = new QuiRadioFieldModel({ data: data$ });
    const lists: unknown[] = [];
    model.data$.subscribe();
    data$.next([{ text: 'One', value: 1 }]);
    // Subscribes after the list has come, so the list must be replayed to it.
    model.data$.subscribe((list) => lists.push(list));
    expect(lists).toEqual([[{ text: 'One', value: 1 }]]);
    model.setData(NEVER);
    expect(data$.observed).toBe(true);
  });

  it('a slider without a step moves by 1', () => {
    // 0 is a proper minimum but no step, as the slider would not move; only the step is replaced.
    const { min, step } = new QuiSliderFieldModel({ min: 0, step: 0 });
    expect([min, step]).toEqual([0, 1]);
  });
});
