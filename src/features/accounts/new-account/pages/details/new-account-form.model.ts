/*
 * Adds a required currency, SAR until another one is chosen, to what the form inherits from
 * OpeningFormModel.
 */
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiAutocompleteFieldModel } from '#kit/forms/models/select-field.models';
import { translated } from '#kit/forms/models/translated';
import type { KeyDescription } from '#shared/reference/reference-lists';

import { privateNewAccount } from '../../new-account.flow-names';
import { OpeningFormModel } from '../../opening/opening-form.model';

const USUAL_CURRENCY = 'SAR';

export class NewAccountFormModel extends OpeningFormModel {
  /**
   * Text and value are both the key, so getValues() gives a code such as SAR and not the whole
   * KeyDescription.
   */
  readonly currency = new QuiAutocompleteFieldModel<KeyDescription, string>({
    label: translated('private.newAccount.inputs.mainFormView.accountCurrency.label'),
    placeholder: translated('private.newAccount.common.search_placeholder'),
    defaultValue: USUAL_CURRENCY,
    // Shown when the list lacks the currency: it holds all the same, until the customer chooses another one.
    emptyText: USUAL_CURRENCY,
    searchBy: 'key',
    textGetter: ({ key }) => key ?? '',
    valueGetter: ({ key }) => key ?? '',
    validators: [QuiValidators.required],
  });

  constructor() {
    super(privateNewAccount.flowName);
    // Has to follow super(): the fields of a subclass are assigned after the base constructor
    // returns, so a call from there would run before currency exists.
    this.init();
  }
}
