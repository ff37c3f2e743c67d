import { QuiNumberFieldModel, QuiNumberFieldModelParams } from '../models/number-field.model';
import { createField } from '../testing/create-field';
import { pasteText, typeText } from '../testing/typing';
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
