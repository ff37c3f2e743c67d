/*
 * Logs in a customer whose user name is read from the phone's store, by password or by the phone's
 * biometric prompt. The constructor fills the form, or leaves for the ordinary login when no name
 * is stored. Both ways of logging in meet in logIn, which runs the login action; a success goes to
 * the continuation component and a failure to the counter of tries. The stored user name has to be
 * in the form before either way can send useful credentials.
 */
import { TitleCasePipe } from '@angular/common';
import { ChangeDetectionStrategy, Component, DestroyRef, inject, signal, viewChild } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { concatMap, forkJoin, take } from 'rxjs';

import { LoginTokenRequestEnums } from '#api/records/public/login';
import { ActiveFlow } from '#core/flows/active-flow';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiFormModule } from '#kit/forms/form/form.component';
import { QuiPublicPasswordFieldModule } from '#kit/forms/public-fields/public-password-field.component';
import { QuiFormLayoutModule } from '#kit/layout/form-layout.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { QuiMobileHeaderModule } from '#kit/shell/mobile-header.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';
import type { FeatureError } from '#native/base/feature-result';
import { AppDeviceService } from '#native/device/app-device.service';
import { FingerprintAioFeature } from '#native/security/fingerprint-aio.feature';
import { ApplicationFacade } from '#shared/application/application.facade';
import { DeviceUUIDFacade } from '#shared/application/device-uuid.facade';
import { pageAction } from '#shared/page/page-action';
import { LoginFacade } from '#shared/session/login.facade';
import type { LoginCredentials } from '#shared/session/login-requests';
import { RememberedCustomer } from '#shared/session/remembered-customer';
import { AppStoreService } from '#shared/storage/app-store.service';

import { BankProblemComponent } from '../../../bank-problem.component';
import { publicAuth } from '../../auth.flow-names';
import { BiometricErrorNames, promptProblem } from '../../biometric-errors.types';
import { LoginContinuationComponent } from '../../login-continuation.component';
import { LoginFormModel } from '../../login-form.model';
import { PasswordTries } from '../../password-tries';
import { ForgotPasswordSheetComponent } from './forgot-password-sheet.component';
import { LanguageQuestionComponent } from './language-question.component';

/** The login of a customer whom this phone remembers: only the password is asked, or a finger or the face. */
@Component({
  selector: 'app-auth-return-login-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    BankProblemComponent,
    ForgotPasswordSheetComponent,
    LanguageQuestionComponent,
    LoginContinuationComponent,
    QuiButtonModule,
    QuiFormLayoutModule,
    QuiFormModule,
    QuiIconsModule,
    QuiMobileHeaderModule,
    QuiPublicPasswordFieldModule,
    QuiShellModule,
    QuiTextModule,
    TitleCasePipe,
    TranslatePipe,
  ],
  templateUrl: './return-login.component.html',
  styleUrl: './return-login.component.scss',
  providers: [PasswordTries],
})
export class AuthReturnLoginViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly biometrics = inject(FingerprintAioFeature);
  private readonly destroyRef = inject(DestroyRef);
  private readonly device = inject(AppDeviceService);
  private readonly phone = inject(DeviceUUIDFacade);
  private readonly loginFacade = inject(LoginFacade);
  private readonly remembered = inject(RememberedCustomer);
  private readonly store = inject(AppStoreService);
  private readonly continuation = viewChild.required(LoginContinuationComponent);

  protected readonly form = new LoginFormModel();
  protected readonly tries = inject(PasswordTries);
  protected readonly fullName = signal('');
  protected readonly fingerToken = signal('');
  /** The key of the text for a prompt that did not come. */
  protected readonly promptProblem = signal('');
  /**
   * Success clears the refusal text and the stored count before the login continues. After two
   * wrong passwords and a right one, the next wrong one therefore counts as the first, not the
   * third.
   */
  protected readonly login = pageAction((credentials: LoginCredentials) => this.loginFacade.doLogin(credentials), {
    next: (answer) => {
      this.tries.forget();
      this.continuation().goOn(answer);
    },
    // Depending on the failure, the counter reports it, shows the refusal on this page or sends
    // the customer to the password reset.
    failed: (failure) => this.tries.refuse(failure, this.form.getValues()),
  });

  constructor() {
    inject(ApplicationFacade).ensureApplicationLoaded();
    // A failure here is swallowed so that the page stays usable with a password. The device UUID
    // is read only later, once a biometric prompt has succeeded.
    this.phone.loadLoginData().catch(() => undefined);
    // forkJoin answers only when all its sources have completed, so take(1) ends each read after
    // its first value; a store stream that stayed open would otherwise keep the form empty.
    const read = (key: string) => this.store.getItem<string>(key).pipe(take(1));
    forkJoin([read('username'), read('fullName')])
      .pipe(takeUntilDestroyed())
      .subscribe(([username, fullName]) => {
        // Without a user name there is nobody to greet, so null and an empty name both end here,
        // before the form or the finger token is touched.
        if (!username) return this.checkIdentityUser();
        this.form.username.value = username;
        this.fullName.set(fullName ?? '');
        this.loadFingerToken();
      });
  }

  protected doLogin(): void {
    // Errors are switched on before the validity check, so that an invalid form shows what is
    // missing instead of silently doing nothing.
    this.form.showErrorsInView();
    if (this.form.getValid()) this.logIn(this.form.getValues());
  }

  /** The phone's own prompt, then the token that the bank gave this phone. */
  protected doBiometric(): void {
    // No prompt appears while a login or its continuation is running. logIn asks the continuation
    // once more, because time passes while the prompt is open.
    if (this.login.isRunning() || this.continuation().isRunning()) return;
    this.biometrics
      .isAvailable()
      .pipe(
        concatMap(() => this.biometrics.requestBiometrics({ disableBackup: !this.device.isAndroid() })),
        takeUntilDestroyed(this.destroyRef),
      )
      .subscribe({
        // The token stands in for the password, which stays empty, and the type marks the request
        // as a fingerprint login. Values are read when the prompt succeeds, so a token that
        // arrived while it was open is included.
        next: () =>
          this.logIn({
            username: this.form.username.value,
            password: '',
            uuid: this.phone.deviceUUID.value,
            fingerToken: this.fingerToken(),
            type: LoginTokenRequestEnums.Type.FINGERPRINT,
          }),
        error: ({ data }: FeatureError) => {
          // Object() turns missing data into an empty object, so code is then undefined instead of
          // the destructuring throwing.
          const { code } = Object(data);
          console.log('[BIOMETRICS]', BiometricErrorNames[code]);
          this.promptProblem.set(promptProblem(code));
        },
      });
  }

  /** Somebody else has the phone: it forgets whom it remembered. */
  protected checkIdentityUser(): void {
    // This subscription is not bound to the life of the page: the event on the next line may
    // remove the page, and that must not cut the forgetting short.
    this.remembered.forget(this.form.username.value).subscribe();
    this.activeFlow.sendEvent({ name: publicAuth.steps.login });
  }

  /** The password waits for neither a slow nor a broken secure storage. */
  private loadFingerToken(): void {
    // The token is fetched apart from the names, so the form is ready first. A missing token
    // becomes an empty string, and an error leaves the signal at its initial empty string.
    this.remembered
      .getFingerToken()
      .pipe(takeUntilDestroyed(this.destroyRef))
      .subscribe({ next: (token) => this.fingerToken.set(token ?? ''), error: () => undefined });
  }

  private logIn(credentials: LoginCredentials): void {
    // The message about an earlier prompt is cleared for password and biometric logins alike, even
    // when a running continuation then keeps the login from starting.
    this.promptProblem.set('');
    if (!this.continuation().isRunning()) this.login.run(credentials);
  }
}
