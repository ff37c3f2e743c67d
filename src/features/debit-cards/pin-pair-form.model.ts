import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiPasswordFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';

const pinField = (id: string, label: string, placeholder: string) =>
  new QuiPasswordFieldModel({
    id,
    label: translated(label),
    placeholder: translated(placeholder),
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

type PinPairTexts = Record<'label' | 'reenterLabel' | 'placeholder' | 'mismatch', string>;

/** A PIN of exactly four digits, typed twice. */
export class PinPairFormModel extends QuiFormModel {
  readonly pin: QuiPasswordFieldModel;
  readonly reenterPin: QuiPasswordFieldModel;

  constructor({ label, reenterLabel, placeholder, mismatch }: PinPairTexts) {
    super();
    this.pin = pinField('pin', label, placeholder);
    this.reenterPin = pinField('reenterPin', reenterLabel, placeholder);
    this.init([
      {
        type: 'error',
        function: QuiValidators.groupEquals('pin', 'reenterPin'),
        customResourceKey: mismatch,
      },
    ]);
    // The button stays off, so a mismatch is told as soon as the last digit is there.
    this.reenterPin.valueChange$.subscribe((pin) => pin.length === 4 && this.showErrorsInView());
  }
}
