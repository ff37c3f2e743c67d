/*
 * Runs the registration of this phone as a chain in which each link starts the next. A call to
 * start opens the phone's biometric prompt, its success opens the sheet for the login code, and
 * the sheet's doMfa event runs the request to the bank. Only when that request succeeds does
 * registered fire. A failed prompt ends the chain with a notice, and the host page can call start
 * again.
 */
import { ChangeDetectionStrategy, Component, DestroyRef, inject, output, viewChild } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslateService } from '@ngx-translate/core';
import { Subscription } from 'rxjs';

import { NotificationService } from '#core/ui/notification.service';
import type { FeatureError } from '#native/base/feature-result';
import { AppDeviceService } from '#native/device/app-device.service';
import { FingerprintAioFeature } from '#native/security/fingerprint-aio.feature';
import { OtpSheetComponent } from '#shared/login-code/otp-sheet.component';
import { pageAction } from '#shared/page/page-action';

import { FingerprintFacade } from '../../fingerprint.facade';
import { BiometricService } from './biometric.service';

/** Registers this phone: its own prompt first, then a login code, then the bank. */
@Component({
  selector: 'app-biometric-registration',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [OtpSheetComponent],
  template: '<app-otp-sheet mode="login" [journey]="facade" (doMfa)="register.run()" />',
})
export class BiometricRegistrationComponent {
  private readonly biometrics = inject(FingerprintAioFeature);
  private readonly biometricService = inject(BiometricService);
  private readonly destroyRef = inject(DestroyRef);
  private readonly device = inject(AppDeviceService);
  private readonly notifications = inject(NotificationService);
  private readonly translate = inject(TranslateService);
  protected readonly facade = inject(FingerprintFacade);

  /**
   * Can be read once the view exists; start relies on that, so it must not be called from a
   * constructor.
   */
  private readonly codeSheet = viewChild.required(OtpSheetComponent);
  /**
   * Begins as the empty subscription, which counts as closed, so the first call of start gets
   * through.
   */
  private prompt = Subscription.EMPTY;

  readonly registered = output();

  protected readonly register = pageAction(() => this.facade.startRegisterCurrentDevice(), {
    next: () => this.registered.emit(),
  });

  start(): void {
    // Ignores a second tap while a prompt is still open. After the prompt has completed or failed,
    // the subscription is closed and a new attempt is possible.
    if (!this.prompt.closed) return;
    this.notifications.hideAllNotifications();
    this.prompt = this.biometrics
      .requestBiometrics({ disableBackup: !this.device.isAndroid() })
      .pipe(takeUntilDestroyed(this.destroyRef))
      .subscribe({ next: () => this.codeSheet().openOtp(), error: (failure: FeatureError) => this.tell(failure) });
  }

  private tell(failure: FeatureError): void {
    // The message can be empty for a failure that the phone has already explained; the title is
    // passed on in that case too.
    const { message } = this.biometricService.getBiometricError(failure);
    this.notifications.danger({ title: this.translate.instant('private.biometric_id.error'), description: message });
  }
}
