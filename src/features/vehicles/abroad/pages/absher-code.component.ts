/*
 * Takes the digits of a code, counts down how long it holds and offers another one when the time
 * is up. The parent owns the requests: it supplies the lifetime and reacts to the two outputs. A
 * change of the lifetime is the sign of a new code, which restarts the countdown and brings the
 * focus back to the field.
 */
import {
  afterRenderEffect,
  ChangeDetectionStrategy,
  Component,
  effect,
  input,
  output,
  signal,
  viewChild,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { countdown } from '#core/records/countdown';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiOtpFieldComponent, QuiOtpFieldModule } from '#kit/forms/code-fields/otp-field.component';
import { holdLinks } from '#shared/links/link-pause';
import { MfaFormModel } from '#shared/second-factor/mfa-form.model';
import { minutesAndSeconds } from '#shared/wording/minutes-and-seconds';

/** The inside of the sheet that takes the code from Absher. */
@Component({
  selector: 'app-absher-code',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiButtonModule, QuiOtpFieldModule, TranslatePipe],
  host: { 'data-test': 'absher-code' },
  template: `
    <p>
      {{ 'public.auth.components.otp.sms.subtitleView' | translate }} <bdi dir="ltr">+{{ mobileNumber() }}</bdi>
    </p>
    <qui-otp-field dir="ltr" type="secondary" [model]="form.otpCode" (otpComplete)="entered.emit(form.otpCode.value)" />
    @if (secondsLeft(); as seconds) {
      <p role="timer">
        {{ 'public.auth.components.otp.sms.validLeft' | translate }} <bdi dir="ltr">{{ clock(seconds) }}</bdi>
      </p>
    } @else {
      <qui-button
        type="compact"
        data-test="absher-resend"
        [text]="'public.auth.components.otp.sms.sendButton' | translate"
        (execute)="askAgain()"
      />
    }
  `,
  styles: `
    :host {
      display: grid;
      justify-items: center;
      gap: var(--space-5);
      padding-block: var(--space-4);
      color: var(--ink-600);
      text-align: center;
    }
  `,
})
export class AbsherCodeComponent {
  private readonly field = viewChild.required(QuiOtpFieldComponent);

  readonly mobileNumber = input.required<string>();
  /** For how many seconds the code holds. */
  readonly otpExpireTime = input.required<number>();

  readonly entered = output<string>();
  readonly resend = output();

  protected readonly clock = minutesAndSeconds;
  protected readonly form = new MfaFormModel();
  /**
   * Zero is falsy, so the template's condition swaps the timer for the resend button as soon as
   * this reaches 0, and shows that button until the first tick as well.
   */
  protected readonly secondsLeft = signal(0);

  constructor() {
    holdLinks();
    // Reading the lifetime makes the effect run again when it changes. The cleanup runs before
    // that and also on destroy, so an old countdown cannot go on writing into secondsLeft beside
    // the new one.
    effect((onCleanup) => {
      const ticking = countdown(this.otpExpireTime()).subscribe((seconds) => this.secondsLeft.set(seconds));
      onCleanup(() => ticking.unsubscribe());
    });
    // Waits for the rendering, because the field must be in the page before it can take the focus.
    // The bare read of the lifetime only registers it as a dependency.
    afterRenderEffect(() => {
      this.otpExpireTime(); // each new code is typed at once
      this.field().focus();
    });
  }

  /** Digits of the old code would spoil the new one, and a wrong code ends the request. */
  protected askAgain(): void {
    this.form.otpCode.clear();
    this.resend.emit();
  }
}
