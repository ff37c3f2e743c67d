/*
 * Defines the form behind the collapsible panels, with tax, account and dependant fields. The
 * account dropdowns come from one factory, so they share their settings and sample accounts while
 * each has its own model.
 */
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';

import { sampleText } from '../parts/sample-text';

const accounts = [
  { id: '1', name: '0000 *** *** 4012' },
  { id: '2', name: '0000 *** *** 7733' },
];

/**
 * Returns a new model on every call, because one shared model would tie both dropdowns to the same
 * selection. The accounts array itself is shared.
 */
const createAccountField = () =>
  new QuiDropdownFieldModel({
    data: accounts,
    // The field's value is the id, while the name is only shown: choosing the first account gives
    // '1', not its masked number.
    valueGetter: ({ id }) => id,
    textGetter: ({ name }) => name,
    label: sampleText('playground.collapse.account-number'),
    description: '',
    emptyText: sampleText('playground.collapse.empty-text'),
    nullable: true,
    searchable: false,
    searchEmptyText: sampleText('playground.collapse.search-text'),
  });

export class CollapsibleForm extends QuiFormModel {
  readonly textField = new QuiTextFieldModel({
    label: sampleText('playground.collapse.tax'),
    placeholder: '',
    defaultValue: '171726363',
  });
  readonly textField2 = new QuiTextFieldModel({ label: sampleText('playground.collapse.tax'), placeholder: '' });
  readonly dropdownField = createAccountField();
  readonly dropdownField2 = createAccountField();
  readonly dependantName = new QuiTextFieldModel({
    label: sampleText('playground.collapse.dependant-name'),
    placeholder: '',
    defaultValue: 'Omar Saleh',
  });
  readonly dependantShares = new QuiTextFieldModel({
    label: sampleText('playground.collapse.dependant-shares'),
    placeholder: '',
    defaultValue: '100',
  });

  constructor() {
    super();
    // Has to run after the field initializers above, which finish only once super() has returned.
    this.init();
  }
}
