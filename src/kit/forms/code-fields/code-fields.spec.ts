/*
 * Tests the code boxes through the two fields that contain them, the one-time code and the PIN.
 * The helpers send events to whichever box has the focus, so a test first focuses a box and then
 * follows the cursor as the component moves it. Most expectations compare one string that shows
 * all boxes at once.
 */
import { QuiOtpFieldModel, QuiOtpFieldModelParams, QuiPinCodeFieldModel } from '../models/code-field.model';
import { createField } from '../testing/create-field';
import { QuiOtpFieldComponent } from './otp-field.component';
import { QuiPinCodeFieldComponent } from './pin-code-field.component';

describe('qui-otp-field', () => {
  function create(params: QuiOtpFieldModelParams = {}) {
    const model = new QuiOtpFieldModel(params);
    const { host, field, fixture } = createField(QuiOtpFieldComponent, { model });
    const codes: string[] = [];
    // Stores what the model holds at the moment of the event, which also proves that the value is
    // set before the code is reported.
    field.otpComplete.subscribe(() => codes.push(model.value));
    const boxes = () => Array.from(host.querySelectorAll('input'));
    const current = () => boxes().indexOf(document.activeElement as HTMLInputElement);
    // The view is redrawn after the event, so the next one meets boxes that are already enabled or
    // disabled anew.
    const send = (event: Event) => (document.activeElement?.dispatchEvent(event), fixture.detectChanges());
    const type = (text: string) => {
      for (const data of text) {
        // A dispatched event does not change the text of an input, so the value is set by hand
        // first.
        (document.activeElement as HTMLInputElement).value = data;
        send(new InputEvent('input', { data, inputType: 'insertText', bubbles: true }));
      }
    };
    const backspace = () => send(new KeyboardEvent('keydown', { key: 'Backspace', bubbles: true, cancelable: true }));
    // Joins the boxes with a bar and marks a disabled one with an exclamation mark: 4|8||! means
    // two digits, an empty box that waits for entry and a last box that is still closed.
    const read = () => (
      fixture.detectChanges(),
      boxes()
        .map((box) => box.value + (box.disabled ? '!' : ''))
        .join('|')
    );
    return { model, host, boxes, codes, current, type, backspace, read, send };
  }

  it('goes from box to box, takes digits only and tells once that the code is complete', () => {
    const { model, boxes, codes, current, type, read } = create();
    expect(read()).toBe('|!|!|!');
    boxes()[0].focus();
    type('4a٨');
    // The letter is dropped and the cursor stays in box 1. The Arabic-Indic eight is then stored
    // there as 8, and the cursor goes on to box 2.
    expect([model.value, read(), current()]).toEqual(['48', '4|8||!', 2]);
    type('15');
    expect([codes, read()]).toEqual([['4815'], '4|8|1|5']);
    // The code is the same as the one already reported, so showing errors must not send it again.
    model.showErrorsInView();
    expect(codes).toHaveLength(1);
  });

  it('takes a box back with Backspace; from the first box it empties those behind it', () => {
    const { boxes, current, type, backspace, read } = create();
    boxes()[0].focus();
    type('123');
    // The cursor starts in the empty box 3. Backspace there takes the digit of box 2 and moves to
    // it, and so on down to box 0, where a further press changes nothing.
    const states = [0, 1, 2, 3].map(() => (backspace(), `${read()} at ${current()}`));
    expect(states).toEqual(['1|2||! at 2', '1||!|! at 1', '|!|!|! at 0', '|!|!|! at 0']);
    type('123');
    boxes()[0].focus();
    // In the first box the key keeps the 1 and empties the boxes behind it.
    backspace();
    expect(read()).toBe('1|!|!|!');
  });

  it('shows and reports a code that the screen reads from an SMS, and starts anew when it was wrong', () => {
    const { model, boxes, codes, current, type, read } = create();
    boxes()[0].focus();
    type('12');
    model.value = '9876';
    expect([read(), codes]).toEqual(['9|8|7|6', ['9876']]);
    // A value that is neither empty nor complete leaves the boxes as they are, but it makes the
    // component forget the reported code.
    model.value = '987';
    expect(read()).toBe('9|8|7|6');
    model.clear();
    expect([read(), current()]).toEqual(['|!|!|!', 0]);
    type('9876');
    // The same code counts as new after the clearing, so a second try is reported too.
    expect(codes).toEqual(['9876', '9876']);
  });

  it('spreads a code that the keyboard offers over the boxes', () => {
    const { boxes, codes, send, read } = create({ pinCodeLength: 6 });
    boxes()[0].focus();
    boxes()[0].value = '123 456';
    // A plain Event has neither data nor inputType, so the component falls back to the whole text
    // of the box. Its six digits fill all six boxes from the first.
    send(new Event('input', { bubbles: true }));
    expect([read(), codes]).toEqual(['1|2|3|4|5|6', ['123456']]);
  });

  // In the first text the single 5 does not disturb the code of four digits. Five digits in a row,
  // or two possible codes, are refused as a whole, and the message appears.
  it.each([
    ['Your code is 4815. It is valid for 5 minutes.', '4|8|1|5', false],
    ['48151', '|!|!|!', true],
    ['4815 or 1623', '|!|!|!', true],
  ])('finds the one code in "%s", or says that it needs all digits', (text, state, isRefused) => {
    const { boxes, send, read, host } = create();
    boxes()[0].focus();
    boxes()[0].value = text;
    send(new Event('input', { bubbles: true }));
    expect([read(), host.textContent?.includes('Enter all 4 digits')]).toEqual([state, isRefused]);
  });

  it('says nothing about a code that was there before', () => {
    // The value at the start is noted as already reported, so it is shown without an event.
    const { codes, read } = create({ defaultValue: '1234' });
    expect([read(), codes]).toEqual(['1|2|3|4', []]);
  });

  it.each([
    [true, '|!|!|!'],
    [false, '1|2||!'],
  ])('with onFocusShouldReset %s a customer who comes back finds "%s"', (onFocusShouldReset, state) => {
    const { boxes, type, read } = create({ onFocusShouldReset });
    // The page still has the focus when the box loses it, which counts as leaving the field.
    // Coming back is then a new entry, and it empties the code if the model asks for that.
    vi.spyOn(document, 'hasFocus').mockReturnValue(true);
    boxes()[0].focus();
    type('12');
    boxes()[2].blur();
    boxes()[2].focus();
    expect(read()).toBe(state);
  });

  it('keeps the digits while the customer looks the code up in another app', () => {
    const { boxes, type, read } = create();
    boxes()[0].focus();
    type('12');
    // Without focus on the document the blur does not count as leaving, so the return keeps both
    // digits.
    vi.spyOn(document, 'hasFocus').mockReturnValue(false);
    boxes()[2].blur();
    boxes()[2].focus();
    expect(read()).toBe('1|2||!');
  });
});

describe('qui-pin-code-field', () => {
  it.each([
    [{ showPinCode: true, viewPinCodeToggle: false }, 'text', false],
    [{ showPinCode: false }, 'password', true],
  ])('with %o draws boxes of the type %s', (params, type, hasToggle) => {
    const { host, input } = createField(QuiPinCodeFieldComponent, { model: new QuiPinCodeFieldModel(params) });
    expect([input.type, !!host.querySelector('qui-icon')]).toEqual([type, hasToggle]);
  });

  it('can be read after a tap on the eye', () => {
    const { find, input, fixture } = createField(QuiPinCodeFieldComponent, { model: new QuiPinCodeFieldModel() });
    find('qui-icon[role=button]').click();
    fixture.detectChanges();
    // The boxes are tracked by index, so the input found before the tap is still the one on the
    // page, now with another type.
    expect(input.type).toBe('text');
  });
});
