/*
 * Describes the form for a prepaid number: operator, number, full name and short name. The
 * operators on offer come from the menu options available to the customer, and the rules of the
 * number and the short name depend on what is already saved with the chosen operator. The page
 * therefore calls refuse again whenever that list changes. The model injects services, so it has
 * to be created in an injection context.
 */
import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { BillDetail } from '#api/records/sadad/bills';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { notInListValidator } from '#shared/forms/app-validators';
import { fullMobileRules } from '#shared/forms/mobile-number';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { shortNameRules } from '#shared/payments/short-name-rules';

import { type Operator, operators } from '../mobiles/operators';
import { mobileProviderMenuOptions } from '../sadad.options';

export class AddMobileFormModel extends QuiFormModel {
  private readonly translate = inject(TranslateService);

  /**
   * The menu options decide which operators appear and in what order. An option whose id matches
   * no operator adds nothing, because its filter gives an empty array that flatMap drops.
   */
  readonly biller = new QuiDropdownFieldModel<Operator, Operator>({
    id: 'operator',
    label: translated('private.addMobile.common.labels.biller'),
    emptyText: translated('private.addMobile.common.labels.select'),
    data: inject(MenuOptionsFacade)
      .getAvailableFeatures(mobileProviderMenuOptions)
      .flatMap((option) => operators.filter(({ id }) => id === option.id)),
    textGetter: ({ text }) => this.translate.instant(text),
    // The value is the whole operator and not its id, as the facade later needs both its id and
    // its biller code.
    valueGetter: (operator) => operator,
    validators: [QuiValidators.required],
  });
  readonly mobileNumber = new QuiTextFieldModel({
    id: 'mobileNumber',
    label: translated('private.addMobile.common.labels.mobileNumber'),
  });
  readonly fullName = new QuiTextFieldModel({
    id: 'fullName',
    label: translated('private.addMobile.common.labels.fullName'),
    validators: [QuiValidators.required, QuiValidators.maxLength(30)],
  });
  readonly shortName = new QuiTextFieldModel({
    id: 'shortName',
    label: translated('private.addMobile.common.labels.shortName'),
  });

  constructor() {
    super();
    // Runs after super(), when the fields of this class exist.
    this.init();
    // The number and the short name are declared without validators, so this first call gives them
    // their basic rules before any list is loaded.
    this.refuse([]);
  }

  /** The numbers and short names that are saved with the chosen operator can't be used again. */
  refuse(saved: readonly BillDetail[]): void {
    // The new set takes the place of the former one, so the fixed rules are repeated with every
    // list. Passing only the list rule would drop the required check.
    this.mobileNumber.setValidators([
      QuiValidators.required,
      ...fullMobileRules,
      notInListValidator(
        saved.map(({ subscription = '' }) => subscription),
        'private.addMobile.addMobileView.errorMessage.mobileNumber',
      ),
    ]);
    this.shortName.setValidators([
      ...shortNameRules(20),
      notInListValidator(
        saved.map(({ nickname = '' }) => nickname),
        'private.addMobile.addMobileView.errorMessage.shortName',
      ),
    ]);
  }
}
