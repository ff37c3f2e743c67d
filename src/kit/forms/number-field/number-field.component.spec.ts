import { QuiNumberFieldModel, QuiNumberFieldModelParams } from '../models/number-field.model';
import { createField } from '../testing/create-field';
import { pasteText, pressBackspace, typeText } from '../testing/typing';
import { QuiNumberFieldComponent } from './number-field.component';

describe('qui-number-field', () => {
  function create(params: QuiNumberFieldModelParams = {}) {
    const model = new QuiNumberFieldModel(params);
    const field = createField(QuiNumberFieldComponent, { model, thousandSeparator: true });
    field.input.dispatchEvent(new Event('focusin', { bubbles: true }));
    field.fixture.detectChanges();
    return { model, ...field };
  }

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
    ['1250,505', 2, '1,250.50', 1250.5],
    ['1.250,50', 2, '1,250.50', 1250.5],
    ['0,125', 2, '0.12', 0.12],
    ['1,250', 3, '1.250', 1.25],
    ['1,250.5', 3, '1,250.5', 1250.5],
    ['12.5.', 2, '12.5', 12.5],
    ['١٬٢٥٠٫٥٠', 2, '1,250.50', 1250.5],
    ['١،٢٥٠', 2, '1,250', 1250],
    ['212.40', 0, '212', 212],
    ['.5', 2, '0.5', 0.5],
    ['0.129', 2, '0.12', 0.12],
    ['007', 0, '7', 7],
    ['12.', 2, '12.', 12],
    ['-3e', 0, '3', 3],
    ['12345678901234567', 2, '1,234,567,890,123', 1234567890123],
  ])('typed "%s" with %i decimals it shows "%s"', (typed, decimals, shown, value) => {
    const { model, input } = create({ decimals });
    typeText(input, typed);
    expect([input.value, model.value, model.getValid()]).toEqual([shown, value, true]);
  });

  it.each([
    ['1,250.50 SAR', 1250.5],
    ['1.250,50', 1250.5],
    ['1,250', 1250],
    ['1.250.000', 1250000],
    ['12,5', 12.5],
    ['١٬٢٥٠٫٥', 1250.5],
  ])('reads a pasted "%s" as it was written', (text, value) => {
    const { model, input } = create({ decimals: 2 });
    pasteText(input, text);
    expect(model.value).toBe(value);
  });

  it.each([
    ['1,26', '50', 1250],
    ['1,250', '5', 1255],
    ['1.26', '50', 1.25],
    ['0.129', '5', 0.15],
  ])('reads "%s", a backspace and "%s" as %d', (first, second, value) => {
    const { model, input } = create({ decimals: 2 });
    typeText(input, first);
    pressBackspace(input);
    typeText(input, second);
    expect(model.value).toBe(value);
  });

  it.each([
    ['212.40', 0, 'Enter a whole number.'],
    ['0.129', 2, "You can't add more decimal places."],
    ['12x', 2, 'digits only'],
  ])('says why it does not take all of "%s", until the value changes', (typed, decimals, message) => {
    const { model, input, fixture } = create({ decimals });
    const shown = () => (fixture.detectChanges(), (fixture.nativeElement as HTMLElement).textContent);
    typeText(input, typed);
    expect(shown()).toContain(message);
    model.value = 5;
    expect(shown()).not.toContain(message);
  });

  it('writes the amount out when the customer leaves, and whatever the screen sets', () => {
    const { model, input, fixture } = create({ decimals: 2 });
    typeText(input, '1250');
    input.dispatchEvent(new Event('focusout', { bubbles: true }));
    fixture.detectChanges();
    expect(input.value).toBe('1,250.00');
    model.setValueNoEmit(9.5);
    expect(input.value).toBe('9.50');
  });
});
