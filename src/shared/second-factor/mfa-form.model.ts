import { QuiOtpFieldModel } from '#kit/forms/models/code-field.model';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';

const codeField = (id: string, pinCodeLength: number) =>
  new QuiOtpFieldModel({
    id,
    pinCodeLength,
    validators: [
      QuiValidators.required,
      QuiValidators.minLength(pinCodeLength),
      QuiValidators.maxLength(pinCodeLength),
    ],
  });

/** The code from an SMS and the code from the token app; only one of them is asked for at a time. */
export class MfaFormModel extends QuiFormModel {
  readonly otpCode = codeField('otpCode', 4);
  readonly tokenCode = codeField('tokenCode', 6);

  constructor() {
    super();
    this.init();
  }
}
