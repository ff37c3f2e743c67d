import { ChangeDetectionStrategy, Component, input, output, viewChild } from '@angular/core';

import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';

import type { OtpJourney, OtpMode } from './otp-journey';
import { OtpComponent } from './otp.component';

/**
 * The sheet that asks for a one-time code before the login and during it:
 *
 *     <app-otp-sheet mode="signUp" [journey]="signUpFacade" (doMfa)="commit()" />
 *
 * `openOtp()` opens it; it closes by itself before it reports. Only the customer's answer closes it.
 */
@Component({
  selector: 'app-otp-sheet',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHubContainerComponent, OtpComponent],
  template: `
    <app-generic-hub-container [disableClose]="true" [top]="5">
      @if (hub().isOpen()) {
        <app-otp-component
          [mode]="mode()"
          [journey]="journey()"
          [phoneNumber]="phoneNumber()"
          (doMfa)="close(); doMfa.emit()"
          (cancelOTP)="close(); cancelOTP.emit()"
        />
      }
    </app-generic-hub-container>
  `,
})
export class OtpSheetComponent {
  readonly mode = input.required<OtpMode>();
  /** The facade of the journey that asks; the login itself needs none. */
  readonly journey = input<OtpJourney>();
  /** Where the code goes in onboarding: country code and number, without a plus. */
  readonly phoneNumber = input('');

  /** The code was right. */
  readonly doMfa = output();
  /** The customer gave up, or the bank takes no more codes. */
  readonly cancelOTP = output();

  protected readonly hub = viewChild.required(GenericHubContainerComponent);

  openOtp(): void {
    this.hub().openHub();
  }

  protected close(): void {
    this.hub().closeHub();
  }
}
