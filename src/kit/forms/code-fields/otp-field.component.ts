/*
 * Puts the digit boxes and the field's messages together for one-time codes. QuiCodeBoxesComponent
 * handles the entry and writes it to the shared model; when it reports a full code, this field
 * passes the event on without a payload, and the screen reads the code from the model.
 */
import { ChangeDetectionStrategy, Component, input, output, viewChild, ViewEncapsulation } from '@angular/core';

import { QuiFormFieldBase } from '../field/base-field';
import { QuiFieldMessagesComponent } from '../messages/field-messages.component';
import { QuiOtpFieldModel } from '../models/code-field.model';
import { QuiCodeBoxesComponent } from './code-boxes.component';

export type QuiOtpState = 'DEFAULT' | 'ERROR' | 'VALIDATED';

/** A one-time code from an SMS or the token app. */
@Component({
  selector: 'qui-otp-field',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiCodeBoxesComponent, QuiFieldMessagesComponent],
  host: {
    class: 'qui-component qui-otp-field',
    '[class.qui-otp-field--primary]': "type() === 'primary'",
    '[class.qui-otp-field--secondary]': "type() === 'secondary'",
    '[class.qui-otp-field--invalid]': "state() === 'ERROR'",
    '[class.qui-otp-field--valid]': "state() === 'VALIDATED'",
    '(click)': 'onClick($event)',
  },
  template: `
    <qui-code-boxes
      class="qui-otp-field__form"
      name="qui-otp-field"
      autocomplete="one-time-code"
      [model]="model()"
      (completed)="otpComplete.emit()"
    />
    <div aria-live="polite" [id]="detailsId()">
      <qui-field-messages [field]="this" />
    </div>
  `,
  styleUrl: './otp-field.component.scss',
})
export class QuiOtpFieldComponent extends QuiFormFieldBase<QuiOtpFieldModel> {
  readonly type = input<'primary' | 'secondary'>();
  /**
   * Set from outside and used for the host classes only; DEFAULT adds neither of them. The model's
   * own errors come separately, through hasError.
   */
  readonly state = input<QuiOtpState>('DEFAULT');

  /** All digits are there; the model's value is the code. */
  readonly otpComplete = output<void>();

  /**
   * A required query throws when it is read before the view exists, so focus() can be called only
   * after the field is drawn.
   */
  private readonly boxes = viewChild.required(QuiCodeBoxesComponent);

  override focus(): void {
    this.boxes().focus();
  }

  /** A tap between the boxes. */
  protected onClick({ target }: Event): void {
    // A tapped box keeps the focus it has just got. A tap elsewhere in the field goes to the box
    // where the entry goes on: after 4 and 8, the third.
    if (!(target instanceof HTMLInputElement)) {
      this.focus();
    }
  }
}

/** What a screen imports to place one-time codes. */
export const QuiOtpFieldModule = [QuiOtpFieldComponent] as const;
