/*
 * Checks that the slider's native input and its model follow each other, including at limits that
 * do not fit the step or arrive late.
 */
import { QuiSliderFieldModel } from '../models/slider-field.model';
import { createField } from '../testing/create-field';
import { QuiSliderComponent } from './slider.component';

describe('qui-slider', () => {
  it('slides to the model’s value and back', () => {
    const model = new QuiSliderFieldModel({ min: 0, max: 20000, defaultValue: 20000, step: 10000 });
    const { input, fixture } = createField(QuiSliderComponent, { model });
    expect(input.value).toBe('20000');
    input.value = '10000';
    input.dispatchEvent(new Event('input'));
    expect(model.value).toBe(10000);
    model.value = 0;
    fixture.detectChanges();
    expect(input.value).toBe('0');
  });

  // The line ends at 1000 + 423 × 100 = 43300, because 42250 / 100 is rounded up from 422.5.
  // Stepping up from 43200 puts the input at 43300, which `slide()` cuts to 43250; a further step
  // changes nothing.
  it('ends at its maximum, also between two steps', () => {
    const model = new QuiSliderFieldModel({ min: 1000, max: 43250, defaultValue: 43250, step: 100 });
    const { input } = createField(QuiSliderComponent, { model });
    const press = (step: 'stepUp' | 'stepDown') => {
      input[step]();
      input.dispatchEvent(new Event('input'));
      return model.value;
    };
    expect([press('stepDown'), press('stepDown'), press('stepUp'), press('stepUp'), press('stepUp')]).toEqual([
      43200, 43100, 43200, 43250, 43250,
    ]);
  });

  // With a maximum of 0 the input stands at 0 while the model keeps 5000. Raising the maximum must
  // bring that value back.
  it('shows a value that came before its limits', () => {
    const model = new QuiSliderFieldModel({ min: 0, max: 0, defaultValue: 0, step: 100 });
    const { input, fixture } = createField(QuiSliderComponent, { model });
    model.value = 5000;
    fixture.detectChanges();
    model.max = 50000;
    fixture.detectChanges();
    expect(input.value).toBe('5000');
  });
});
