/*
 * Describes the fields of the trip and the rules each must meet. The country field starts without
 * choices, since the page that owns the form sets them once they are loaded. Names of countries
 * are shown in the language that was current when the form was made.
 */
import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { GccCountry } from '#api/records/vehicles/driving-authorisations';
import { QuiGregorianDate } from '#kit/dates/values/date';
import { QuiDateRangeFieldModel } from '#kit/forms/models/date-field.models';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { localMobileRules } from '#shared/forms/mobile-number';

import { periodRules } from '../../parts/field-rules';
import { countryName } from '../abroad-draft';

export class AutoLeaseDriveAbroadRequestFormModel extends QuiFormModel {
  private readonly language = inject(TranslateService).getCurrentLang();

  readonly country = new QuiDropdownFieldModel<GccCountry, GccCountry>({
    id: 'country',
    label: translated('private.autoLeaseDriveAbroad.request.inputs.choose_country'),
    emptyText: '',
    textGetter: (country) => countryName(country, this.language),
    // The value is the whole country record and not just its code, because later readers need more
    // than the code, such as countryName for the summary.
    valueGetter: (country) => country,
    validators: [QuiValidators.required],
  });
  readonly dateDriveRange = new QuiDateRangeFieldModel({
    id: 'dateDriveRange',
    label: translated('private.autoLeaseDriveAbroad.request.inputs.date_drive_locally'),
    minDate: new QuiGregorianDate(),
    validators: periodRules,
  });
  /**
   * The general required rule stands before the shared rules for local numbers.
   */
  readonly customerMobileNumber = new QuiTextFieldModel({
    id: 'customerMobileNumber',
    label: translated('private.autoLeaseDriveAbroad.request.inputs.customerMobileNumber'),
    validators: [QuiValidators.required, ...localMobileRules],
  });
  readonly driverIdVersion = new QuiTextFieldModel({
    id: 'driverIdVersion',
    label: translated('private.autoLeaseDriveAbroad.request.inputs.driverIdVersion'),
    validators: [QuiValidators.required],
  });

  constructor() {
    super();
    // Has to be called here and not in the base constructor: field initialisers run only after
    // super() has returned, so the base class would not find any of these fields yet.
    this.init();
  }
}
