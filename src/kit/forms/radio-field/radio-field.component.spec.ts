/*
 * Renders the radio group and the toggle over a real `QuiRadioFieldModel` and compares the inputs
 * in the DOM with the model. Options are chosen by clicking their labels, as a customer would, or
 * by changing the model directly; after a direct change `detectChanges` has to run before the DOM
 * is read.
 */
import { QuiRadioFieldModel } from '../models/radio-field.model';
import { createField } from '../testing/create-field';
import { QuiRadioFieldComponent } from './radio-field.component';
import { QuiRadioToggleFieldComponent } from './radio-toggle-field.component';

const data = [
  { text: 'One', value: 1 },
  { text: 'Two', value: 2 },
  { text: 'Three', value: 3, disabled: true },
];
/**
 * Gives one string per input, in the order of the options: "x" for marked, "-" for not, and " off"
 * added when disabled. With the value 2 the list above reads "-", "x", "- off".
 */
const readState = (host: HTMLElement) =>
  Array.from(
    host.querySelectorAll('input'),
    ({ checked, disabled }) => `${checked ? 'x' : '-'}${disabled ? ' off' : ''}`,
  );

describe('radio fields', () => {
  it('choose an option by a tap, and none that is disabled', () => {
    const model = new QuiRadioFieldModel({ data, defaultValue: 1 });
    const { host, fixture } = createField(QuiRadioFieldComponent, { model });
    const labels = host.querySelectorAll<HTMLElement>('.qui-radio');
    labels[1].click();
    labels[2].click();
    fixture.detectChanges();
    expect([model.value, ...readState(host)]).toEqual([2, '-', 'x', '- off']);
    model.disabled = true;
    fixture.detectChanges();
    expect(readState(host)).toEqual(['- off', 'x off', '- off']);
  });

  it('keep the mark where a listener puts the choice back', () => {
    const model = new QuiRadioFieldModel({ data, defaultValue: 1 });
    const { host } = createField(QuiRadioFieldComponent, { model });
    // Puts 1 back without emitting, so the listener does not set itself off again. By then the
    // browser has marked the second input, and the mark returns because `changeSelectedItem`
    // writes `checked` on each input afterwards.
    model.valueChange$.subscribe(() => model.setValueNoEmit(1));
    host.querySelectorAll<HTMLElement>('.qui-radio')[1].click();
    expect(readState(host)).toEqual(['x', '-', '- off']);
  });

  it('show new options without a new model', () => {
    const model = new QuiRadioFieldModel<{ text: string; value: number }>({ data });
    const { host, fixture } = createField(QuiRadioFieldComponent, { model });
    model.setData([{ text: 'Other', value: 9 }]);
    fixture.detectChanges();
    expect(host.textContent?.trim()).toBe('Other');
  });

  it.each([
    [QuiRadioFieldComponent, ['-', '-', '- off']],
    [QuiRadioToggleFieldComponent, ['x', '-', '- off']],
  ])('compare the text "1" with the number 1 in their own way (%o)', (component, state) => {
    // The cast lets a text stand where the type wants a number. The group compares with `===` and
    // marks nothing; the toggle compares both as text and marks the first option.
    const model = new QuiRadioFieldModel({ data, defaultValue: '1' as unknown as number });
    expect(readState(createField<unknown>(component, { model }).host)).toEqual(state);
  });
});
