/*
 * Draws two fixed code fields from plain markup and places a real code field below them. The fixed
 * ones come from a table of lengths, digits and style classes and are not connected to any model.
 * The real one writes its value to a signal when the code is complete, and the template then shows
 * that code as a status text.
 */
import { ChangeDetectionStrategy, Component, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiOtpFieldModule } from '#kit/forms/code-fields/otp-field.component';
import { QuiOtpFieldModel } from '#kit/forms/models/code-field.model';

/** The look of one-time codes with 4 and 6 digits, and one that works. */
@Component({
  selector: 'app-otp-field-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiOtpFieldModule, QuiTextModule, TranslatePipe],
  template: `
    <div dir="ltr">
      @for (code of codes; track code.length) {
        <p class="c-playground-subtitle" dir="auto">{{ 'playground.otp.' + code.length | translate }}</p>
        <div class="qui-component qui-otp-field isRequired {{ code.look }}">
          <form class="qui-otp-field__form">
            @for (digit of code.digits; track digit) {
              <div class="qui-otp-field__slot">
                <input
                  class="qui-otp-field__input"
                  type="text"
                  inputmode="numeric"
                  autocomplete="off"
                  maxlength="1"
                  [attr.aria-label]="'playground.otp.digit' | translate: { number: digit }"
                  [attr.tabindex]="digit === 1 ? null : -1"
                  [disabled]="digit !== 1"
                />
              </div>
            }
          </form>
        </div>
      }
    </div>
    <p class="c-playground-subtitle">{{ 'playground.otp.try' | translate }}</p>
    <qui-otp-field [model]="model" (otpComplete)="code.set(model.value)" />
    @if (code()) {
      <qui-text align="center" color="secondary" role="status">
        {{ 'playground.otp.completed' | translate: { code: code() } }}
      </qui-text>
    }
  `,
})
export class OtpFieldExampleComponent {
  /**
   * The length serves as the tracking key and as the end of the translation key, as in
   * 'playground.otp.4', so two entries must not share one. Digits count from 1 because they are
   * read out in the labels, and only digit 1 is left enabled and reachable by Tab.
   */
  protected readonly codes = [
    { length: 4, digits: [1, 2, 3, 4], look: 'qui-otp-field--secondary' },
    { length: 6, digits: [1, 2, 3, 4, 5, 6], look: 'qui-otp-field--tertiary' },
  ];
  protected readonly model = new QuiOtpFieldModel();
  /**
   * Changes only when otpComplete fires, so the text below the field keeps the last completed code
   * while a new one is being typed.
   */
  protected readonly code = signal('');
}
