/*
 * Shows radio buttons as a labelled group, as a plain list and as a toggle. One form holds a model
 * for each, and the template binds every model to the matching field component.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';

import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiRadioFieldModel } from '#kit/forms/models/radio-field.model';
import { QuiRadioFieldModule } from '#kit/forms/radio-field/radio-field.component';
import { QuiRadioToggleFieldModule } from '#kit/forms/radio-field/radio-toggle-field.component';

import { sampleOptions, sampleText } from '../parts/sample-text';

/**
 * The first group and the toggle use the same label, default and option keys, so the two
 * components can be compared directly. They are still separate models, so each holds its own
 * choice.
 */
class RadioForm extends QuiFormModel {
  readonly radioField1 = new QuiRadioFieldModel({
    label: sampleText('playground.radio.choose'),
    disabled: false,
    defaultValue: '2',
    data: sampleOptions('playground.radio.option-1', 'playground.radio.option-2', 'playground.radio.option-3'),
  });
  /**
   * Leaves out the label and the default value, to show the field with its options alone.
   */
  readonly radioList = new QuiRadioFieldModel({
    data: sampleOptions('playground.radio.list-1', 'playground.radio.list-2', 'playground.radio.list-3'),
  });

  readonly radioToggle = new QuiRadioFieldModel({
    label: sampleText('playground.radio.choose'),
    defaultValue: '2',
    data: sampleOptions('playground.radio.option-1', 'playground.radio.option-2', 'playground.radio.option-3'),
  });

  constructor() {
    super();
    // Called here and not from the base constructor, since the radio models are assigned only
    // after super() returns.
    this.init();
  }
}

@Component({
  selector: 'app-radio-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiRadioFieldModule, QuiRadioToggleFieldModule, QuiSeparatorModule],
  template: `
    <qui-radio-field [model]="myForm.radioField1" />
    <qui-separator />
    <qui-radio-field [model]="myForm.radioList" />
    <qui-separator />
    <qui-radio-toggle-field [model]="myForm.radioToggle" />
  `,
})
export class RadioExampleComponent {
  protected readonly myForm = new RadioForm();
}
