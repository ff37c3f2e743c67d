/*
 * Declares the form behind the field examples: plain text fields, and two username and password
 * pairs, one public and one private. Each field is a model instance of its own, so the pairs share
 * placeholder texts but no value.
 */
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiPasswordFieldModel, QuiTextFieldModel } from '#kit/forms/models/text-field.model';

import { sampleText } from '../parts/sample-text';

export class FieldsForm extends QuiFormModel {
  readonly spendingLimit = new QuiTextFieldModel({
    label: sampleText('playground.fields.spending-limit'),
    placeholder: '10,000',
  });
  readonly text = new QuiTextFieldModel({
    label: sampleText('playground.fields.account-number'),
    placeholder: '123456 789',
  });
  readonly phone = new QuiTextFieldModel({ label: sampleText('playground.fields.mobile') });
  /**
   * The component's step method reads and writes this value, storing plain digits such as '100'.
   */
  readonly incremental = new QuiTextFieldModel({
    label: sampleText('playground.fields.transportation'),
    placeholder: '0,000',
  });
  readonly userFieldPublic = new QuiTextFieldModel({
    label: sampleText('playground.fields.public-username'),
    placeholder: sampleText('playground.fields.username'),
  });
  readonly passwordFieldPublic = new QuiPasswordFieldModel({
    label: sampleText('playground.fields.public-password-label'),
    placeholder: sampleText('playground.fields.password-label'),
  });
  readonly userFieldPrivate = new QuiTextFieldModel({
    label: sampleText('playground.fields.private-username'),
    placeholder: sampleText('playground.fields.username'),
  });
  readonly passwordFieldPrivate = new QuiPasswordFieldModel({
    label: sampleText('playground.fields.private-password'),
    placeholder: sampleText('playground.fields.password-label'),
  });

  constructor() {
    super();
    // The field initialisers have run by now, since they follow super() directly; a model assigned
    // after this call would be absent when init runs.
    this.init();
  }
}
