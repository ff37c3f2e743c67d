/*
 * Clicks the drawn check box as a customer would, then compares the model with the native input.
 * Two cases draw the field alone through createField. The third needs a host component, since the
 * text in the #after template can come only from a parent's template.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';

import { provideTestTexts } from '#kit/testing/test-texts';

import { QuiCheckboxFieldModel } from '../models/checkbox-field.model';
import { QuiValidators } from '../models/qui-validators';
import { createField } from '../testing/create-field';
import { QuiCheckboxFieldComponent } from './checkbox-field.component';

@Component({
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiCheckboxFieldComponent],
  template: `
    <qui-checkbox-field [model]="terms"
      ><ng-template #after>I accept the <a>terms</a></ng-template></qui-checkbox-field
    >
  `,
})
class TermsComponent {
  readonly terms = new QuiCheckboxFieldModel({ validators: [QuiValidators.required] });
}

describe('qui-checkbox-field', () => {
  it('turns with a tap on its text, and not while it is disabled', () => {
    const model = new QuiCheckboxFieldModel({ label: 'Hide balance' });
    const { find } = createField(QuiCheckboxFieldComponent, { model, type: 'slide' });
    find('.qui-checkbox__label').click();
    expect(model.value).toBe(true);
    model.disabled = true;
    find('.qui-checkbox__label').click();
    expect(model.value).toBe(true);
  });

  it('stays as it was when a listener takes the change back', () => {
    const model = new QuiCheckboxFieldModel();
    const { input } = createField(QuiCheckboxFieldComponent, { model });
    // The browser has ticked the input by itself before the model hears of the click. So a false
    // written back by a listener must reach the element too, not just the model.
    model.valueChange$.subscribe(() => model.setValueNoEmit(false));
    input.click();
    expect([input.checked, model.value]).toEqual([false, false]);
  });

  it('takes its name from the text beside it, whose link does not tick it', () => {
    TestBed.configureTestingModule({ providers: [provideTestTexts()] });
    const fixture = TestBed.createComponent(TermsComponent);
    fixture.detectChanges();
    const host: HTMLElement = fixture.nativeElement;
    host.querySelector('a')?.click();
    const { terms } = fixture.componentInstance;
    const name = host.querySelector('input')?.getAttribute('aria-labelledby');
    // The input names the element that holds its text by id, and toBe compares exactly, blanks
    // included.
    expect(host.querySelector(`[id="${name}"]`)?.textContent).toBe('I accept the terms');
    // The link left the box unticked, and the required validator counts an unticked box as not
    // filled in.
    expect([terms.value, terms.getValid()]).toEqual([false, false]);
    host.querySelector('input')?.click();
    expect(terms.getValid()).toBe(true);
  });
});
