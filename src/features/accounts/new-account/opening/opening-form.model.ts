import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';
import { translated } from '#kit/forms/models/translated';
import { TermsValidator } from '#shared/forms/app-validators';
import type { KeyDescription } from '#shared/reference/reference-lists';

/** What the bank asks about every new account. */
export abstract class OpeningFormModel extends QuiFormModel {
  /** Its value is the whole purpose: the bank gets the text as well. */
  readonly reason: QuiDropdownFieldModel<KeyDescription, KeyDescription>;
  readonly acceptTermsConditions = new QuiCheckboxFieldModel({ validators: [TermsValidator] });

  /** Named like the flow, and its texts as well. */
  protected constructor(name: string) {
    super();
    const texts = `private.${name}.inputs`;
    this.reason = new QuiDropdownFieldModel({
      label: translated(`${texts}.mainFormView.accountOpeningPurpose.label`),
      emptyText: translated(`${texts}.common.emptyText`),
      textGetter: ({ description }) => description ?? '',
      valueGetter: (purpose) => purpose,
      validators: [QuiValidators.required],
    });
  }
}
