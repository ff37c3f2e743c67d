/*
 * Checks how a form gathers its fields, judges them together and passes values to them by name.
 * The sign-up form has two required fields and a rule across two fields, so its validity depends
 * on several signals at once. Other cases start from an empty form and add or remove fields while
 * it is in use.
 */
import { computed } from '@angular/core';
import { Subject } from 'rxjs';

import { QuiCalendarTypeFormModel } from './calendar-type-form.model';
import { QuiFormModel } from './form.model';
import { QuiNumberFieldModel } from './number-field.model';
import { QuiValidators } from './qui-validators';
import { QuiTextFieldModel } from './text-field.model';

class SignUpForm extends QuiFormModel {
  /**
   * A member that is no field model: it must neither turn up in the values nor be overwritten by
   * them.
   */
  readonly title = 'not a field';
  readonly user = new QuiTextFieldModel({ validators: [QuiValidators.required] });
  readonly password = new QuiTextFieldModel({ defaultValue: 'abc123' });
  readonly confirmPassword = new QuiTextFieldModel({ validators: [QuiValidators.required] });

  constructor() {
    super();
    const differ = { type: 'error', function: QuiValidators.groupEquals('password', 'confirmPassword') } as const;
    // Called here and not by the base constructor, because the fields above are set up only after
    // super has returned.
    this.init([differ]);
  }
}

describe('QuiFormModel', () => {
  it('refreshes what reads its validity, also when another field than the invalid one was read first', () => {
    const form = new SignUpForm();
    const isValid = computed(() => form.getValid());
    // Two fields are not valid at first. A verdict that read only the first of them would miss
    // later changes to the other, so the order of the writes below matters.
    expect(isValid()).toBe(false);
    form.confirmPassword.value = 'abc123';
    expect(isValid()).toBe(false);
    form.user.value = 'noura';
    expect(isValid()).toBe(true);
    form.password.value = 'other';
    expect(isValid()).toBe(false);
  });

  it('tells under the second field that two values differ, once errors are shown', () => {
    const form = new SignUpForm();
    const errors = computed(() => form.confirmPassword.getErrorsToView());
    form.confirmPassword.value = 'abc12';
    expect(errors()).toBeNull();
    form.showErrorsInView();
    // 'abc12' differs from the 'abc123' of the first field, yet only the second one carries the
    // error.
    expect(errors()).toEqual({ groupEquals: true });
    expect(form.confirmPassword.hasErrorsToView()).toBe(true);
    expect(form.password.hasErrorsToView()).toBe(false);
    // Changing the first field clears the error under the second, so its errors must depend on
    // both.
    form.password.value = 'abc12';
    expect(errors()).toEqual({});
    form.confirmPassword.clear();
    form.showErrorsInView();
    // The empty text also differs from 'abc12', but only the missing entry is reported.
    expect(errors()).toEqual({ required: true });
  });

  it('minds enabled fields only, and is not valid when none is enabled', () => {
    // The cast names the fields that addControl puts on the form as members.
    const form = new QuiFormModel() as QuiFormModel & { note: QuiTextFieldModel; amount: QuiNumberFieldModel };
    form.init();
    // A form without any fields is valid, unlike one whose fields are all disabled, as below.
    expect(form.getValid()).toBe(true);
    form.addControl({
      note: new QuiTextFieldModel({ validators: [QuiValidators.required], disabled: true }),
      amount: new QuiNumberFieldModel({ defaultValue: 5 }),
    });
    // The empty required note is disabled and does not count; the amount alone decides.
    expect(form.getValid()).toBe(true);
    form.amount.disabled = true;
    expect(form.getValid()).toBe(false);
    form.note.disabled = false;
    expect(form.getValid()).toBe(false);
    form.note.value = 'rent';
    expect(form.getValid()).toBe(true);
  });

  it('reads and writes its fields by name and ignores other keys', () => {
    const form = new SignUpForm();
    const heard: string[] = [];
    form.user.valueChange$.subscribe((value) => heard.push(value));
    // Neither title nor unknown is a field, so both are passed over without an error.
    form.setValues({ user: 'omar', title: 'x', unknown: 1 } as object);
    form.setValuesNoEmit({ user: 'noura' });
    // The second name was written without an announcement, so only the first was heard.
    expect(heard).toEqual(['omar']);
    expect(form.title).toBe('not a field');
    expect(form.getValues()).toEqual({ user: 'noura', password: 'abc123', confirmPassword: '' });
    form.resetValues();
    expect(form.getValues()).toEqual({ user: '', password: 'abc123', confirmPassword: '' });
    // Clearing empties the password too, while the reset above brought its default back.
    form.clear();
    expect(form.getValues().password).toBe('');
  });

  it('lets go of a removed field', () => {
    const form = new SignUpForm();
    const label$ = new Subject<string>();
    const country = new QuiTextFieldModel({ label: label$, validators: [QuiValidators.required] });
    form.addControl({ country1: country });
    // A name that the form does not know does no harm.
    form.removeControl(['country1', 'never there']);
    expect(Object.keys(form.getValues())).toEqual(['user', 'password', 'confirmPassword']);
    expect('country1' in form).toBe(false);
    // The label stream has lost its listener, so the removed field no longer follows it.
    expect(label$.observed).toBe(false);
  });

  it('offers the Gregorian calendar first', () => {
    // Nothing has been chosen yet, so this is the value that the form starts with.
    expect(new QuiCalendarTypeFormModel('Gregorian', 'Hijri').getValues()).toEqual({
      datePickerRadioModel: 'gregorian',
    });
  });
});
