/*
 * Drives the file field through its native input, as a browser would, and looks at both the drawn
 * text and the model. The helper `create` builds a fresh field for each test, so no choice carries
 * over from one to the next.
 */
import { QuiFileFieldModel } from '../models/file-field.model';
import { QuiValidators } from '../models/qui-validators';
import { createField } from '../testing/create-field';
import { QuiFileUploadFieldComponent } from './file-upload-field.component';

describe('qui-file-upload-field', () => {
  function create(labelType = 'default') {
    const model = new QuiFileFieldModel({ placeholder: 'Choose a PDF', validators: [QuiValidators.required] });
    const { input, host, fixture } = createField(QuiFileUploadFieldComponent, { model, labelType });
    const choose = (...names: string[]) => {
      const files = names.map((name) => new File(['x'], name));
      // A script cannot fill a file input with a plain array, so the property is shadowed on the
      // element. It stays configurable because a test may choose twice.
      Object.defineProperty(input, 'files', { configurable: true, value: files });
      input.dispatchEvent(new Event('change'));
      fixture.detectChanges();
    };
    const text = () => host.querySelector('.qui-form-field__data')?.textContent;
    return { model, input, host, fixture, choose, text };
  }

  it('holds the one file that was chosen, and none when there are several', () => {
    const { model, choose, text } = create();
    expect(text()).toBe('Choose a PDF');
    choose('salary.pdf');
    expect([text(), model.value?.name]).toEqual(['salary.pdf', 'salary.pdf']);
    // Two files make `files.length` 2, so the model gets null and the placeholder returns in place
    // of salary.pdf.
    choose('a.pdf', 'b.pdf');
    expect([text(), model.value]).toEqual(['Choose a PDF', null]);
  });

  it('asks for the file when the customer leaves without one', () => {
    const { host, input, fixture } = create();
    input.dispatchEvent(new Event('blur'));
    fixture.detectChanges();
    expect(host.textContent).toContain('This is required.');
  });

  // An empty place stands for no icon at all.
  it.each([
    ['default', '.qui-form-field__navigation'],
    ['encompassed', '.qui-form-field__after'],
    ['row', ''],
    ['floating', ''],
  ])('with the label type "%s" its icon stands in "%s"', (labelType, place) => {
    const icon = create(labelType).host.querySelector('.qui-form-field__icon');
    expect(!!icon).toBe(!!place);
    // The left side lets the rows without a place pass; the line before has already checked that
    // their icon is absent.
    expect(!place || !!icon?.closest(place)).toBe(true);
  });
});
