import type { Account } from '#api/records/accounts/account';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';

import { privateNewGoldAccount } from '../../new-account.flow-names';
import { OpeningFormModel } from '../../opening/opening-form.model';

export class NewGoldAccountFormModel extends OpeningFormModel {
  /** The account that gold is paid from. */
  readonly account = new QuiDropdownFieldModel<Account, Account>({
    label: this.translate.stream('private.newGoldAccount.inputs.mainFormView.linkGoldAccountTo.label'),
    emptyText: this.translate.stream('private.newGoldAccount.inputs.common.emptyText'),
    textGetter: ({ nickName }) => nickName ?? '',
    valueGetter: (account) => account,
    validators: [QuiValidators.required],
  });
  readonly currency = new QuiTextFieldModel({
    label: this.translate.stream('private.newGoldAccount.inputs.mainFormView.accountCurrency.label'),
    disabled: true,
  });

  constructor() {
    super(privateNewGoldAccount.flowName);
    this.init();
    this.translate
      .stream('private.newGoldAccount.inputs.mainFormView.ggmCurrency.label')
      .subscribe((name) => (this.currency.value = name));
  }
}
