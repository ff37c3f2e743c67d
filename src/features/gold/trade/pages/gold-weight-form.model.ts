/*
 * Holds the single field of the weight screen, a number of grams, with its rules. The screen reads
 * the value for its price estimate and sends it when it asks for a quote.
 */
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiNumberFieldModel } from '#kit/forms/models/number-field.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { translated } from '#kit/forms/models/translated';
import { divisibleByTenGoldValidator } from '#shared/forms/app-validators';

const SMALLEST_WEIGHT = 10;

export class GoldWeightFormModel extends QuiFormModel {
  readonly weight = new QuiNumberFieldModel({
    label: translated('private.sellGold.sellGoldReceipt.weight'),
    currency: translated('common.units.gram'),
    placeholder: '0',
    validators: [
      QuiValidators.required,
      {
        type: 'error',
        customResourceKey: 'validators.errors.multipleByTenGoldError',
        function: divisibleByTenGoldValidator,
      },
      {
        type: 'error',
        customResourceKey: 'private.sellGold.sellGoldAmount.smallestWeight',
        function: QuiValidators.minNumber(SMALLEST_WEIGHT),
      },
    ],
  });

  constructor() {
    // The weight field is created only after super() returns, so init() cannot run from the base
    // constructor and is called here.
    super();
    this.init();
  }
}
