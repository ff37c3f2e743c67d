import { ChangeDetectionStrategy, Component, output, viewChild } from '@angular/core';

import { OtpSheetComponent } from '#shared/login-code/otp-sheet.component';

/** The code sheet of a login page. It is fetched while the customer types. */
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
}
