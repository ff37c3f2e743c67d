/*
 * Adds to the opening form the required choice of an existing account to link the gold account to.
 */
import type { Account } from '#api/records/accounts/account';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';
import { translated } from '#kit/forms/models/translated';
import { accountName } from '#shared/accounts/account-row';

import { privateNewGoldAccount } from '../../new-account.flow-names';
import { OpeningFormModel } from '../../opening/opening-form.model';

export class NewGoldAccountFormModel extends OpeningFormModel {
  /** The account that gold is paid from. */
  readonly account = new QuiDropdownFieldModel<Account, Account>({
    label: translated('private.newGoldAccount.inputs.mainFormView.linkGoldAccountTo.label'),
    emptyText: translated('private.newGoldAccount.inputs.common.emptyText'),
    textGetter: accountName,
    // The value is the whole record, not its id, and the details page passes it on in the request
    // as it is.
    valueGetter: (account) => account,
    validators: [QuiValidators.required],
  });

  constructor() {
    super(privateNewGoldAccount.flowName);
    // Called here and not in the base constructor, because account is assigned after super()
    // returns.
    this.init();
  }
}
