import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiPasswordFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';

const pinField = (id: string, label: string) =>
  new QuiPasswordFieldModel({
    id,
    label: translated(label),
    validators: [
      QuiValidators.required,
      QuiValidators.onlyNumbers,
      QuiValidators.maxLength(4),
      {
        type: 'error',
        function: QuiValidators.pattern(/^\d{4}$/),
        customResourceKey: 'private.assignPin.mainView.errorMessages.pinIncorrectFormat',
      },
    ],
  });

/** A PIN of exactly four digits, typed twice. The arguments are the keys of the two labels. */
export class PinPairFormModel extends QuiFormModel {
  readonly pin: QuiPasswordFieldModel;
  readonly reenterPin: QuiPasswordFieldModel;

  constructor(label: string, reenterLabel: string) {
    super();
    this.pin = pinField('pin', label);
    this.reenterPin = pinField('reenterPin', reenterLabel);
    this.init([
      {
        type: 'error',
        function: QuiValidators.groupEquals('pin', 'reenterPin'),
        customResourceKey: 'private.assignPin.mainView.errorMessages.pinNotMatch',
      },
    ]);
    // The button stays off, so a mismatch is told as soon as the last digit is there.
    this.reenterPin.valueChange$.subscribe((pin) => pin.length === 4 && this.showErrorsInView());
  }
}
