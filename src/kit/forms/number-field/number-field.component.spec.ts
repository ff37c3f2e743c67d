/*
 * Drives the number field through simulated typing, pasting and deleting, and compares the shown
 * text, the model's value and the message. Each test builds its own focused field with `create`.
 * The tables first cover text that is typed key by key, then text that arrives as a whole, which
 * is read more freely but taken or refused in one piece. The later tests cover corrections:
 * backspace, selections, partial deletions and keys that follow a refused one.
 */
import { QuiNumberFieldModel, QuiNumberFieldModelParams } from '../models/number-field.model';
import { QuiValidators } from '../models/qui-validators';
import { createField } from '../testing/create-field';
import { deleteText, insertText, pasteText, pressBackspace, typeText } from '../testing/typing';
import { QuiNumberFieldComponent } from './number-field.component';

describe('qui-number-field', () => {
  // The field gets a focusin before anything else, because its format differs between typing and
  // rest: a 7 stays "7" here and is not written out as "7.00". Thousands are grouped in all these
  // tests.
  function create(params: QuiNumberFieldModelParams = {}) {
    const model = new QuiNumberFieldModel(params);
    const field = createField(QuiNumberFieldComponent, { model, thousandSeparator: true });
    field.input.dispatchEvent(new Event('focusin', { bubbles: true }));
    field.fixture.detectChanges();
    // Runs change detection before it reads, since a message appears in the page only after that.
    const shown = () => (field.fixture.detectChanges(), field.host.textContent);
    return { model, ...field, shown };
  }

  // A lone comma is read by the digits after it: three make it a thousands mark, so "1,250" is
  // 1250, while two make it a decimal point, so "12,50" is 12.5. A typed dot is a decimal point
  // when it stands alone: "1.250" with three decimals is 1.25. With both marks, as in "1.250,50",
  // the last one is the decimal point. A doubled mark counts once.
  it.each([
    ['1250000', 2, '1,250,000', 1250000],
    ['1250.5', 2, '1,250.5', 1250.5],
    ['12,50', 2, '12.50', 12.5], // the comma of a European keypad
    ['١٢٫٥', 2, '12.5', 12.5],
    ['1,250.50', 2, '1,250.50', 1250.5],
    ['1,250', 2, '1,250', 1250],
    ['1,250', 0, '1,250', 1250],
    ['1,250,000.5', 2, '1,250,000.5', 1250000.5],
    ['1,250,5', 2, '1,250.5', 1250.5],
    ['1.250,50', 2, '1,250.50', 1250.5],
    ['1.250', 3, '1.250', 1.25],
    ['12.5.', 2, '12.5', 12.5],
    ['30..5', 2, '30.5', 30.5],
    ['٣٠٫٫٥', 2, '30.5', 30.5],
    ['..5', 2, '0.5', 0.5],
    ['1,,250', 2, '1,250', 1250],
    ['١٬٢٥٠٫٥٠', 2, '1,250.50', 1250.5],
    ['١،٢٥٠', 2, '1,250', 1250],
    ['.5', 2, '0.5', 0.5],
    ['007', 0, '7', 7],
    ['12.', 2, '12.', 12],
  ])('typed "%s" with %i decimals it shows "%s"', (typed, decimals, expected, value) => {
    const { model, input } = create({ decimals });
    typeText(input, typed);
    expect([input.value, model.value, model.getValid()]).toEqual([expected, value, true]);
  });

  // The text stays at the last state that was fine, and the keys right after a refused one are
  // dropped too: "1e5" stays at "1" and does not become "15". Otherwise a mistyped amount would
  // turn into another valid one.
  it.each([
    ['1e5', 2, '1', 'one number'],
    ['-5', 2, '', 'one number'],
    ['12 50', 2, '12', 'one number'],
    ['12.5.3', 2, '12.5', 'one number'],
    ['1.5', 0, '1', 'whole number'],
    ['.5', 0, '0', 'whole number'],
    ['0.129', 2, '0.12', 'too many decimal places'],
    ['1250,505', 2, '1,250.50', 'too many decimal places'],
    ['12345678901234567', 2, '1,234,567,890,123', 'too long'],
  ])('typed "%s" with %i decimals it stays at "%s" and says why', (typed, decimals, expected, message) => {
    const { input, shown, model } = create({ decimals });
    typeText(input, typed);
    expect(input.value).toBe(expected);
    expect(shown()).toContain(message);
    // A value set by the screen takes the message away, as it no longer speaks of what is shown.
    model.value = 5;
    expect(shown()).not.toContain(message);
  });

  const ways = [
    ['pasted', pasteText],
    ['put in by the keyboard', insertText],
  ] as const;

  // Both ways in have to give the same results, so each table below runs once for a paste and once
  // for a keyboard's insertion.
  describe.each(ways)('%s', (_way, put) => {
    // Currency names, direction marks and words around a single amount are dropped. Unlike in
    // typing, "1.250.000" is one and a quarter million, since its dots can only group.
    it.each([
      ['250.00 ر.س', 250],
      ['\u200f250.00\u00a0ر.س\u200f', 250],
      ['SR. 250.00', 250],
      ['SAR 250.00.', 250],
      ['ر.س 1,850', 1850],
      ['SAR 1,850', 1850],
      ['1.250,50', 1250.5],
      ['1.250.000', 1250000],
      ['1,250', 1250],
      ['12,5', 12.5],
      ['.5', 0.5],
      ['١٬٢٥٠٫٥', 1250.5],
      ['$12.50', 12.5],
      ['Total: 250.00 SAR with VAT', 250],
      ['10.00 غرام', 10],
    ])('reads "%s"', (text, value) => {
      const { model, input } = create({ decimals: 2 });
      put(input, text);
      expect(model.value).toBe(value);
    });

    // Anything that could mean another amount is refused whole: a sign, a second number, a
    // multiplier such as "million", or odd grouping as in "1,25,000". The field starts at 7 to
    // show that neither the text nor the value is touched.
    it.each([
      ['1e5', 'one number'],
      ['-5', 'one number'],
      ['−5.00 SAR', 'one number'],
      ['SAR -5', 'one number'],
      ['250.00-', 'one number'],
      ['(5.00)', 'one number'],
      ['250 300', 'one number'],
      ['250.00 SAR\n300.00 SAR', 'one number'],
      ['2.5 million', 'one number'],
      ['50 halalas', 'one number'],
      ['5k', 'one number'],
      ['10%', 'one number'],
      ['1,25,000', 'one number'],
      ['1,2505', 'too many decimal places'],
      ['1.250', 'too many decimal places'], // a dot may group thousands
      ['12345678901234', 'too long'],
      ['rent', 'one number'],
    ])('leaves the field as it was for "%s", and says why', (text, message) => {
      const { model, input, shown } = create({ decimals: 2, defaultValue: 7 });
      put(input, text);
      expect([input.value, model.value]).toEqual(['7', 7]);
      expect(shown()).toContain(message);
    });

    // Bare digits go in at the cursor, so 2 and "50" make 250, but a text that is a whole sum by
    // itself replaces the 2 instead of making 21,850.00.
    it.each([
      ['a whole sum', '1,850.00 SAR', '1,850.00'],
      ['digits, which continue it,', '50', '250'],
      ['a point with digits', '.50', '2.50'],
    ])('puts %s where the field holds 2 already', (_case, text, expected) => {
      const { input } = create({ decimals: 2 });
      typeText(input, '2');
      put(input, text);
      expect(input.value).toBe(expected);
    });

    // The model has no `decimals` here. "1,250.00 SAR" passes because nothing is lost with its
    // zeros; "3.5" and "3.000" are refused, so the first sum still stands at the end.
    it('takes a sum without halalas for a whole number, and no other', () => {
      const { input, model } = create();
      put(input, '1,250.00 SAR');
      put(input, '3.5');
      put(input, '3.000');
      expect(model.value).toBe(1250);
    });
  });

  // After a backspace the text is read anew. "1,26" shows a decimal point, but with the 6 gone and
  // "50" added it is "1,250", thus 1250. A typed dot stays a decimal point: "1.26" ends as 1.25.
  // Where a key was refused, the backspace takes the last character shown: "12e" shows "12", loses
  // the 2 and becomes 15.
  it.each([
    ['1,26', '50', 1250],
    ['1,250', '5', 1255],
    ['1.26', '50', 1.25],
    ['0.129', '5', 0.15],
    ['12e', '5', 15],
    ['30..5', '7', 30.7],
    ['30..', '5', 305],
  ])('reads "%s", a backspace and "%s" as %d', (first, second, value) => {
    const { model, input } = create({ decimals: 2 });
    typeText(input, first);
    pressBackspace(input);
    typeText(input, second);
    expect(model.value).toBe(value);
  });

  // In the second row the minus is refused, so the 300 that follows is dropped as well and 1,850
  // stays. In the third row a backspace after the refused "x" still deletes the whole selection.
  it.each([
    ['is typed', '', '300', '300'],
    ['is not taken', '-', '300', '1,850'],
    ['is deleted', 'x', '', ''],
  ])('replaces a selected amount by what %s, and never adds to it', (_case, refused, typed, expected) => {
    const { input } = create({ decimals: 2, defaultValue: 1850 });
    input.select();
    typeText(input, refused, 100);
    if (typed) typeText(input, typed, 200);
    else pressBackspace(input);
    expect(input.value).toBe(expected);
  });

  // Ranges count characters of the shown text, commas included. In "1,250.55" the range 3 to 4 is
  // the 5, which leaves 120.55. The range 1 to 2 is only the comma; taking it alone would change
  // nothing, as it would be put back, so the 2 behind it goes and 150.55 is left. Deleting does
  // not cut surplus decimals either: 1.23456 becomes 1.2345 although the field takes two. A lone
  // "-" is shown but has no value.
  it.each<[string, number, [number, number], string, number | undefined]>([
    ['deleteContentForward', 1250.55, [3, 4], '120.55', 120.55],
    ['deleteContentForward', 1250.55, [1, 2], '150.55', 150.55], // over the comma
    ['deleteByCut', 1250.55, [2, 4], '10.55', 10.55],
    ['deleteWordForward', 1250.55, [3, 8], '12', 12],
    ['deleteContentBackward', 1.23456, [6, 7], '1.2345', 1.2345], // more decimals than the field takes
    ['deleteContentBackward', -5, [1, 2], '-', undefined],
    ['deleteByCut', 5, [0, 1], '', undefined],
  ])('%s of a part of %d takes nothing else: %j leaves "%s"', (inputType, amount, range, left, value) => {
    const { model, input } = create({ decimals: 2, defaultValue: amount });
    deleteText(input, range, inputType);
    expect([input.value, model.value]).toEqual([left, value]);
  });

  // The comma typed before 500 ends up as a thousands mark in "2,500". Without the 5 the text is
  // "2,00", which has to count as 200 and not as 2.00.
  it('deletes from the number that it shows, whatever was typed for it', () => {
    const { model, input } = create({ decimals: 2, defaultValue: 500 });
    input.setSelectionRange(0, 0);
    typeText(input, '2,');
    expect(input.value).toBe('2,500');
    deleteText(input, [2, 3], 'deleteContentForward');
    expect([input.value, model.value]).toEqual(['200', 200]);
  });

  // After "-5" the field is empty, yet the message about the refused key goes first. Once a digit
  // has been taken and deleted again, the field is plainly empty and the required message may
  // appear.
  it('does not ask for a number as well, when it has just refused one', () => {
    const { model, input, shown } = create({ validators: [QuiValidators.required] });
    typeText(input, '-5');
    model.showErrorsInView();
    expect(shown()).not.toContain('required');
    typeText(input, '5', 5000);
    pressBackspace(input);
    expect(shown()).toContain('required');
  });

  // The refused paste leaves 1850 in place. The new selection shows that the customer starts
  // afresh, so the 7 is taken at once and not dropped as a leftover of the refused text.
  it('can be emptied and typed into right after it has refused a text', () => {
    const { model, input } = create({ decimals: 2 });
    typeText(input, '1850');
    input.select();
    pasteText(input, '250.00 300.00');
    expect(model.value).toBe(1850);
    input.select();
    typeText(input, '7');
    expect(model.value).toBe(7);
  });

  // The last argument of `typeText` places the keys in time. A 5 at 900 still belongs to the
  // refused minus and is dropped, while one at 2000 is taken. A click ends the waiting early: the
  // 0 at 2200 counts although the minus came at 2100.
  it('goes on from what it shows when the customer has seen that a key was not taken', () => {
    const { input } = create({ decimals: 2 });
    typeText(input, '-');
    typeText(input, '5', 900);
    expect(input.value).toBe('');
    typeText(input, '5', 2000);
    expect(input.value).toBe('5');
    typeText(input, '-', 2100);
    input.click();
    typeText(input, '0', 2200);
    expect(input.value).toBe('50');
  });

  // The 7 makes "12,750", where the comma has moved, so the cursor belongs at 4, right behind the
  // 7. The refused "x" must not move it.
  it('keeps the cursor where the customer corrects, also beside a key that is not taken', () => {
    const { input } = create({ decimals: 2, defaultValue: 1250 });
    input.setSelectionRange(3, 3); // 1,2|50
    typeText(input, '7x');
    expect([input.value, input.selectionStart]).toEqual(['12,750', 4]);
  });

  // Leaving pads the decimals, so 1250 becomes "1,250.00". The value set afterwards is written in
  // the same resting form, even though it is set without emitting.
  it('writes the amount out when the customer leaves, and whatever the screen sets', () => {
    const { model, input, fixture } = create({ decimals: 2 });
    typeText(input, '1250');
    input.dispatchEvent(new Event('focusout', { bubbles: true }));
    // The new format reaches the input's directive only with change detection.
    fixture.detectChanges();
    expect(input.value).toBe('1,250.00');
    model.setValueNoEmit(9.5);
    expect(input.value).toBe('9.50');
  });
});
