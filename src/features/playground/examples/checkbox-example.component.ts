/*
 * Shows the checkbox in its usual form and as a slide, each once with no default value and once
 * checked. The form class holds one model per field, and the component binds each model to its own
 * field in the template.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';

import { QuiCheckboxFieldModule } from '#kit/forms/checkbox-field/checkbox-field.component';
import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';
import { QuiFormModel } from '#kit/forms/models/form.model';

import { sampleText } from '../parts/sample-text';

class CheckboxForm extends QuiFormModel {
  readonly checkboxField1 = new QuiCheckboxFieldModel({ label: sampleText('playground.checkbox.default') });
  readonly checkboxField2 = new QuiCheckboxFieldModel({
    label: sampleText('playground.checkbox.default-checked'),
    defaultValue: true,
  });
  readonly checkboxFieldSlide1 = new QuiCheckboxFieldModel(this.getSlideLabels());
  readonly checkboxFieldSlide2 = new QuiCheckboxFieldModel({ ...this.getSlideLabels(), defaultValue: true });

  constructor() {
    // The field models are created right after super() returns, so init() comes last, when all
    // four exist.
    super();
    this.init();
  }

  private getSlideLabels() {
    // Each call makes a new object, so the two slide fields share no options.
    return { label: sampleText('playground.checkbox.on'), secondaryLabel: sampleText('playground.checkbox.off') };
  }
}

@Component({
  selector: 'app-checkbox-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiCheckboxFieldModule],
  template: `
    <qui-checkbox-field [model]="myForm.checkboxField1" />
    <qui-checkbox-field [model]="myForm.checkboxField2" />
    <qui-checkbox-field type="slide" [model]="myForm.checkboxFieldSlide1" />
    <qui-checkbox-field type="slide" [model]="myForm.checkboxFieldSlide2" />
  `,
})
export class CheckboxExampleComponent {
  protected readonly myForm = new CheckboxForm();
}
