/*
 * Exercises the text field through its native input and compares what the customer sees with what
 * the model holds. The helpers change the input's text and cursor first and then dispatch the
 * event, as a browser does, so the field has to clean, format or restore text that is already
 * there. The specs go from typing and pasting through cursor, deletion and composition to masks,
 * keyboards and error messages. Each builds its own model and field; changes made directly on a
 * model mostly need `detectChanges()` before the page is read.
 */
import { QuiFormModel } from '../models/form.model';
import { QuiValidators } from '../models/qui-validators';
import { QuiTextFieldModel, QuiTextFieldModelParams } from '../models/text-field.model';
import { createField } from '../testing/create-field';
import { deleteText, insertText, pasteText, pressBackspace, typeText } from '../testing/typing';
import { QuiTextFieldComponent } from './text-field.component';

const { alphaNumeric, required, onlyNumbers, phoneNumber, noEmojis, iban, maxLength } = QuiValidators;

describe('qui-text-field', () => {
  // `params` configure the model and `inputs` the component. The model comes last among the
  // inputs, so it cannot be overridden by them.
  function create(params: QuiTextFieldModelParams = {}, inputs: Record<string, unknown> = {}) {
    const model = new QuiTextFieldModel(params);
    return { model, ...createField(QuiTextFieldComponent, { ...inputs, model }) };
  }

  // The last two columns are the shown text and the model's value. They differ for the IBAN, which
  // is shown in groups of four but kept without blanks. In the first row the "a" is dropped and
  // the Arabic digit ٢ becomes 2.
  it.each<[string, QuiTextFieldModelParams, string, string, string]>([
    ['letters among digits', { validators: [onlyNumbers] }, '1a٢3', '123', '123'],
    ['emojis', { validators: [noEmojis] }, 'Hi👍!', 'Hi!', 'Hi!'],
    ['an IBAN in small letters', { validators: [iban] }, 'sa442000', 'SA44 2000', 'SA442000'],
  ])('keeps the rest when the customer types %s', (_case, params, typed, shown, value) => {
    const { model, input } = create(params);
    const heard: string[] = [];
    model.valueChange$.subscribe((text) => heard.push(text));
    typeText(input, typed);
    expect([input.value, model.value]).toEqual([shown, value]);
    // No text may be announced twice: a refused key leaves the value as it was, so listeners must
    // hear nothing.
    expect(heard).toEqual([...new Set(heard)]);
  });

  // The raw text has 20 characters, yet without blanks, brackets and hyphen it has exactly the 13
  // allowed. One more digit makes 14, which the model keeps and reports as invalid instead of
  // cutting it off.
  it.each([
    ['types', typeText],
    ['pastes', pasteText],
    ['lets the keyboard put in', insertText],
  ])('cuts no number that the customer %s: without its blanks it fits, or it says that it is too long', (_way, put) => {
    const { model, input, host, fixture } = create({ validators: [phoneNumber, maxLength(13)] });
    put(input, ' +966 (50) 123-4567 ');
    expect([model.value, model.hasErrorsToView()]).toEqual(['+966501234567', false]);
    put(input, '8');
    fixture.detectChanges();
    expect([model.value, model.getValid()]).toEqual(['+9665012345678', false]);
    expect(host.textContent).toContain('no more than 13 characters');
  });

  // The columns are the copied text, the validators, the expected value and the message. Where 77
  // is expected, the text was refused and the value from before it stays.
  it.each<[string, QuiTextFieldModelParams['validators'], string, string]>([
    ['3001-2345 4002\u200e', [onlyNumbers], '300123454002', ''],
    ['No. ٣٠٠١٢٣٤٥', [onlyNumbers], '30012345', ''],
    ['30012345 / 40022871', [onlyNumbers], '77', 'Enter one number'],
    ['30012345\n40022871', [onlyNumbers], '77', 'Enter one number'],
    ['0501234567, 0551234567', [phoneNumber], '77', 'Enter one number'],
    ['+966 50–123–4567', [phoneNumber], '+966501234567', ''],
    ['SA44 2000\n0001', [iban], 'SA4420000001', ''],
    ['IBAN: SA44 2000 0001', [iban], 'SA4420000001', ''],
    ['12/34', [alphaNumeric], '77', 'letters and digits only'],
    ['Flat 3, 5 King St.', [alphaNumeric], 'Flat 3 5 King St', ''],
    ['INV/2026/17', [], 'INV/2026/17', ''],
    ['5 King St\r\nRiyadh\n', [], '5 King St Riyadh', ''],
  ])('makes no number of two: "%s"', (copied, validators, value, message) => {
    const { model, input, host, fixture } = create({ validators });
    // Out of what a keyboard puts in, the browser takes the line breaks before anybody sees them.
    for (const put of copied.includes('\n') ? [pasteText] : [pasteText, insertText]) {
      model.value = '77';
      // With everything selected, accepted text replaces the 77 rather than joining it.
      input.select();
      put(input, copied);
      fixture.detectChanges();
      // The input may show gaps, as in an IBAN, so its text is cleaned before the comparison.
      expect([model.value, model.clean(input.value)]).toEqual([value, value]);
      expect(host.querySelector('.qui-form-field__details')?.textContent?.trim()).toContain(message);
      // The next accepted key has to take the message about the refused text away.
      typeText(input, '8');
      fixture.detectChanges();
      expect(host.textContent).not.toMatch(/Enter one|only/);
    }
  });

  // The 7 turns `SA44 2000 0001` into `SA44 2070 0000 1`: the digits behind it move to other
  // groups, but the cursor stays right after it, at 8.
  it('keeps the cursor where the customer corrects', () => {
    const { model, input } = create({ validators: [iban], defaultValue: 'SA4420000001' });
    input.setSelectionRange(7, 7); // SA44 20|00 0001
    typeText(input, '7');
    expect([input.value, input.selectionStart]).toEqual(['SA44 2070 0000 1', 8]);
    input.setSelectionRange(5, 5); // Backspace over the gap takes the 4 before it.
    pressBackspace(input);
    expect(model.value).toBe('SA4207000001');
    // Compares the text before the cursor, since regrouping to `SA42 0700 0001` moves the gap.
    expect(input.value.slice(0, input.selectionStart ?? 0)).toBe('SA4');
    deleteText(input, [4, 5], 'deleteContentForward'); // SA42| 0700 0001: Delete takes the 0 behind the gap.
    // The field now shows `SA42 7000 001`, so 5 is the place just behind the gap.
    expect([model.value, input.selectionStart]).toEqual(['SA427000001', 5]);
  });

  // A default value may contain a slash that typing would refuse. Deleting from it must work step
  // by step: the rest stays as it is, invalid until the slash is gone. Removing 3 to 5 leaves
  // `12/`, from which the trailing slash goes too.
  it.each<[string, [number, number], string]>([
    ['deleteContentBackward', [4, 5], '12/3'],
    ['deleteContentForward', [0, 1], '2/34'],
    ['deleteContentForward', [2, 3], '1234'],
    ['deleteByCut', [1, 2], '1/34'],
    ['deleteWordBackward', [3, 5], '12'],
    ['deleteSoftLineBackward', [0, 5], ''],
  ])('takes part of a text that could not be typed: %s of %j leaves "%s"', (inputType, range, left) => {
    const { model, input, host, fixture } = create({ validators: [onlyNumbers], defaultValue: '12/34' });
    deleteText(input, range, inputType);
    fixture.detectChanges();
    expect([input.value, model.value, model.getValid()]).toEqual([left, left, !left.includes('/')]);
    // The cursor stays where the deletion began, or at the end if the rest is shorter: for 3 to 5
    // the rest is `12`, so it stands at 2.
    expect(input.selectionStart).toBe(range[0] < left.length ? range[0] : left.length);
    expect(host.textContent?.includes('Enter one number')).toBe(left.includes('/'));
  });

  it('lets a keyboard shorten the word that it is composing, and refuses what it adds', () => {
    const { model, input } = create({ validators: [onlyNumbers], defaultValue: '12/34' });
    // A composing keyboard replaces the whole word, so this sets the full value and passes only
    // the composed part as data.
    const compose = (value: string, data: string) => {
      input.value = value;
      input.dispatchEvent(new InputEvent('input', { data, inputType: 'insertCompositionText', isComposing: true }));
    };
    compose('12/3', '3');
    expect(model.value).toBe('12/3');
    compose('12/35', '35');
    // The refusal is checked after the composition has ended; the text then falls back to the last
    // accepted one, `12/3`.
    input.dispatchEvent(new CompositionEvent('compositionend', { data: '35' }));
    expect([input.value, model.value]).toEqual(['12/3', '12/3']);
    // What is dropped or brought back comes with the cursor before it.
    input.value = '12 / 34 / 5';
    input.setSelectionRange(0, 11);
    input.dispatchEvent(new InputEvent('input', { inputType: 'insertFromDrop' }));
    expect([input.value, model.value]).toEqual(['12/3', '12/3']);
  });

  // The listener writes to the model while the field is still announcing the change. No
  // `detectChanges()` follows, so the input has to show the capitals by itself.
  it('shows what a listener makes of the text at once', () => {
    const { model, input } = create();
    model.valueChange$.subscribe((text) => (model.value = text.toUpperCase()));
    typeText(input, 'ab');
    expect(input.value).toBe('AB');
  });

  it('groups a masked number and keeps all its digits', () => {
    const { model, input } = create({}, { mask: '0000 0000' });
    typeText(input, '12a345678');
    expect([input.value, model.value]).toEqual(['1234 5678', '12345678']);
    // The mask has room for eight digits. Two more are appended to the last group rather than
    // lost.
    typeText(input, '99');
    expect([input.value, model.value]).toEqual(['1234 567899', '1234567899']);
  });

  it('chooses the keyboard by the validators, unless told otherwise', () => {
    const { input, set, model } = create({ validators: [onlyNumbers] });
    expect(input.inputMode).toBe('decimal');
    model.validators = [phoneNumber];
    set({ inputMode: 'numeric' });
    expect(input.inputMode).toBe('numeric');
    // Taking the input back to `undefined` lets the validators decide again, and by now they are
    // those set on the model after the field was drawn.
    set({ inputMode: undefined });
    expect(input.inputMode).toBe('tel');
  });

  it('tells its errors once they are asked for, and names them for screen readers', () => {
    const { model, host, input, fixture } = create({ label: 'Name', validators: [required] });
    // The comma runs `detectChanges()` first and then yields the text, so each call reads a fresh
    // rendering.
    const refresh = () => (fixture.detectChanges(), host.textContent);
    expect(host.classList).toContain('isRequired');
    // The required field is empty from the start, but nothing marks it as wrong before
    // `showErrorsInView()`.
    expect([host.classList.contains('hasError'), input.getAttribute('aria-invalid')]).toEqual([false, null]);
    model.showErrorsInView();
    expect(refresh()).toContain('Fill in “Name”.');
    expect([host.classList.contains('hasError'), input.getAttribute('aria-invalid')]).toEqual([true, 'true']);
    // Follows `aria-describedby` to the element it names, which proves that the reference leads to
    // the message and not merely that both exist.
    const description = host.querySelector(`[id="${input.getAttribute('aria-describedby')}"]`);
    expect(description?.textContent).toContain('Fill in “Name”.');
    model.value = 'Noura';
    // The name satisfies `required`, so its message gives way to the custom errors, which appear
    // together and without a further request to show them.
    model.customErrors = ['Taken', 'Try noura.m'];
    expect(refresh()).toMatch(/Taken.*Try noura.m/);
    expect(refresh()).not.toContain('Fill in “Name”.');
  });

  it('tells under the second field that a pair differs, with the form’s own message', () => {
    const { model, host, fixture } = create();
    const form = new QuiFormModel() as QuiFormModel & Record<string, unknown>;
    // The property names must match those passed to `groupEquals`. Only the second field is drawn,
    // so a message found in `host` stands under that one.
    Object.assign(form, { password: new QuiTextFieldModel({ defaultValue: 'abc' }), confirmPassword: model });
    const customResourceKey = 'qui-component.form.error-passwords_doesnt_match';
    form.init([
      { type: 'error', function: QuiValidators.groupEquals('password', 'confirmPassword'), customResourceKey },
    ]);
    model.value = 'abd';
    form.showErrorsInView();
    fixture.detectChanges();
    expect(host.textContent).toContain("The passwords don't match.");
  });
});
