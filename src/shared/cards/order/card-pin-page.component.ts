/*
 * Asks for a PIN on a full page and hands it to the parent when the customer goes on. The form
 * model holds the field and its two checks: that it is filled and, if a PIN is expected, that it
 * equals that one. Completing the code shows the errors at once, before the button is pressed.
 */
import { ChangeDetectionStrategy, Component, HostAttributeToken, inject, input, output } from '@angular/core';
import type { AbstractControl } from '@angular/forms';

import { QuiPinCodeFieldModule } from '#kit/forms/code-fields/pin-code-field.component';
import { QuiPinCodeFieldModel } from '#kit/forms/models/code-field.model';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { translated } from '#kit/forms/models/translated';

import { PageComponent } from '../../page/page.component';

/**
 * Shared by the field and the comparison, which must agree on when a PIN is complete.
 */
const PIN_LENGTH = 4;

class PinFormModel extends QuiFormModel {
  readonly pinCode: QuiPinCodeFieldModel;

  /**
   * `expected` is a function, so that each validation reads the value of that moment.
   */
  constructor(expected: () => string | undefined, mismatchText: string) {
    super();
    // Speaks up only at full length. With 1234 expected, 12 gives no error yet and 1243 gives
    // `valueNotEqual`. Without an expected PIN it passes everything.
    const differs = ({ value }: AbstractControl) =>
      value?.length === PIN_LENGTH && expected() && value !== expected() ? { valueNotEqual: true } : null;
    this.pinCode = new QuiPinCodeFieldModel({
      id: 'pinCode',
      label: translated('private.cards.pin'),
      pinCodeLength: PIN_LENGTH,
      onFocusShouldReset: false,
      validators: [
        {
          type: 'error',
          function: QuiValidators.required,
          customResourceKey: 'private.newDebitCard.pinSetup.pin_required_validator',
        },
        {
          type: 'error',
          function: { name: 'valueNotEqual', validatorFn: differs },
          customResourceKey: mismatchText,
        },
      ],
    });
    // Comes last, since `pinCode` does not exist yet while `super()` runs.
    this.init();
  }
}

/** A whole page on which the PIN of a new card is typed: for the first time or, with `expected`, once more. */
@Component({
  selector: 'app-card-pin-page',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PageComponent, QuiPinCodeFieldModule],
  template: `
    <app-page
      canCancel
      nextText="common.buttons.next"
      [heading]="heading()"
      [lead]="lead()"
      [form]="form"
      (next)="entered.emit(form.pinCode.value)"
    >
      <qui-pin-code-field [model]="form.pinCode" (pinCodeComplete)="form.showErrorsInView()" />
    </app-page>
  `,
})
export class CardPinPageComponent {
  /** A plain attribute, since the form is built before inputs arrive. */
  private readonly mismatchText =
    inject(new HostAttributeToken('mismatchText'), { optional: true }) ?? 'validators.errors.value_not_equal';

  readonly heading = input.required<string>();
  readonly lead = input('private.newDebitCard.common.subtitle');
  readonly expected = input<string>();

  readonly entered = output<string>();

  /**
   * Passes the input signal itself, not its value, which would still be undefined here. It must
   * stay below `expected` and `mismatchText`, as fields are initialised in order.
   */
  protected readonly form = new PinFormModel(this.expected, this.mismatchText);
}
