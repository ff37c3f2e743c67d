import { signal } from '@angular/core';
import { ValidationErrors } from '@angular/forms';

import { characterSets, keepAllowed, toLatinDigits } from './characters';
import { QuiDescribedFieldModel, QuiDescribedFieldModelParams } from './described-field.model';
import { QuiValidatorEntry, QuiValidatorFunction } from './validation';

export interface QuiOtpFieldModelParams extends QuiDescribedFieldModelParams<string> {
  pinCodeLength?: number;
  onFocusShouldReset?: boolean;
}

/** Named like the check of other texts, but a code that is empty is not complete either. */
function completeCode(length: number): QuiValidatorFunction {
  const isComplete = (code: unknown) => String(code ?? '').length >= length;
  return {
    name: 'minLength',
    params: [length],
    resourceKey: 'code_length',
    validatorFn: ({ value }) =>
      isComplete(value) ? null : { minLength: { requiredLength: length, actualLength: String(value ?? '').length } },
  };
}

/** A one-time code, valid when all its digits are there. */
export class QuiOtpFieldModel extends QuiDescribedFieldModel<string> {
  private readonly codeLength = signal(4);
  private readonly resetsOnFocus = signal(true);

  constructor(params: QuiOtpFieldModelParams = {}) {
    super(params);
    this.codeLength.set(params.pinCodeLength || 4);
    this.resetsOnFocus.set(params.onFocusShouldReset ?? true);
  }

  /** How many digits the code has; 4 when none is given. */
  get pinCodeLength(): number {
    return this.codeLength();
  }
  set pinCodeLength(length: number | null | undefined) {
    const pinCodeLength = length ?? 4;
    if (pinCodeLength !== this.codeLength()) {
      this.codeLength.set(pinCodeLength);
      this.refreshChecks();
      this.modelIsChanged({ pinCodeLength });
    }
  }

  /** Whether the entry starts anew when the customer comes back to the field. */
  get onFocusShouldReset(): boolean {
    return this.resetsOnFocus();
  }
  set onFocusShouldReset(onFocusShouldReset: boolean) {
    this.change(this.resetsOnFocus, onFocusShouldReset, { onFocusShouldReset });
  }

  /** That an empty code is needed says enough. */
  override getErrorsToView(): ValidationErrors {
    const errors = { ...super.getErrorsToView() };
    if (errors['required']) {
      delete errors['minLength'];
    }
    return errors;
  }

  /** The digits of a typed or pasted text. Of a whole message, the one number that is as long as the code. */
  clean(text: string): string {
    const digits = keepAllowed(text, characterSets.mfa);
    if (digits.length <= this.pinCodeLength) return digits;
    const codes =
      toLatinDigits(text)
        .match(/\d+/g)
        ?.filter(({ length }) => length === this.pinCodeLength) ?? [];
    return codes.length === 1 ? codes[0] : '';
  }

  protected get emptyValue(): string {
    return '';
  }
  protected override fromControl(value: unknown): string {
    return (value as string | null) ?? '';
  }
  protected override getOwnValidators(): readonly QuiValidatorEntry[] {
    return [{ type: 'error', function: completeCode(this.pinCodeLength) }];
  }
}

export interface QuiPinCodeFieldModelParams extends QuiOtpFieldModelParams {
  showPinCode?: boolean;
  viewPinCodeToggle?: boolean;
}

/** A card's PIN. */
export class QuiPinCodeFieldModel extends QuiOtpFieldModel {
  private readonly showsDigits = signal(false);
  private readonly hasToggle = signal(true);

  constructor(params: QuiPinCodeFieldModelParams = {}) {
    super(params);
    this.showsDigits.set(params.showPinCode ?? false);
    this.hasToggle.set(params.viewPinCodeToggle ?? true);
  }

  /** Whether the digits are readable. */
  get showPinCode(): boolean {
    return this.showsDigits();
  }
  set showPinCode(showPinCode: boolean) {
    this.change(this.showsDigits, showPinCode, { showPinCode });
  }

  /** Whether the customer may switch between hidden and readable digits. */
  get viewPinCodeToggle(): boolean {
    return this.hasToggle();
  }
  set viewPinCodeToggle(viewPinCodeToggle: boolean) {
    this.change(this.hasToggle, viewPinCodeToggle, { viewPinCodeToggle });
  }
}
