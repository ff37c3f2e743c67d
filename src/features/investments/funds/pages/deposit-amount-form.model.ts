/*
 * Holds a form with one required amount of two decimals in the given currency: 0 is refused and
 * 0.01 is accepted.
 */
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiNumberFieldModel } from '#kit/forms/models/number-field.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { translated } from '#kit/forms/models/translated';

export class DepositAmountFormModel extends QuiFormModel {
  readonly amount: QuiNumberFieldModel;

  constructor(label: string, currency: string) {
    super();
    this.amount = new QuiNumberFieldModel({
      label: translated(label),
      currency,
      decimals: 2,
      validators: [QuiValidators.required, QuiValidators.greaterThan(0)],
    });
    // Comes last because amount is assigned only after super() returns, so the base class can't
    // have seen it earlier.
    this.init();
  }
}
