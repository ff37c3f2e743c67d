import { ChangeDetectionStrategy, Component, inject, output, viewChild } from '@angular/core';

import { coverQuestions } from '../bank-question';
import { PlainQuestion } from '../plain-question';
import { OtpSheetComponent } from './otp/otp-sheet.component';

/** What lies above a login page once its button is tapped. It is fetched while the customer types. */
@Component({
  selector: 'app-login-overlays',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [OtpSheetComponent],
  template: `<app-otp-sheet mode="login" (doMfa)="confirmed.emit()" (cancelOTP)="cancelled.emit()" />`,
})
export class LoginOverlaysComponent {
  readonly confirmed = output();
  readonly cancelled = output();

  readonly sheet = viewChild.required(OtpSheetComponent);

  constructor() {
    const question = inject(PlainQuestion, { optional: true });
    if (question) coverQuestions(question);
  }
}
