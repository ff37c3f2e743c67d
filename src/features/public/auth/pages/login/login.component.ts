import { ChangeDetectionStrategy, Component, computed, inject, signal, viewChild } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { catchError, forkJoin, map, type Observable, of, take } from 'rxjs';

import type { ValidateLoginResponse } from '#api/records/public/login';
import { ActiveFlow } from '#core/flows/active-flow';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiFormModule } from '#kit/forms/form/form.component';
import { toLatinDigits } from '#kit/forms/models/characters';
import { QuiPublicPasswordFieldModule } from '#kit/forms/public-fields/public-password-field.component';
import { QuiPublicTextFieldModule } from '#kit/forms/public-fields/public-text-field.component';
import { QuiFormLayoutModule } from '#kit/layout/form-layout.component';
import { QuiFooterModule } from '#kit/shell/footer.component';
import { QuiMobileHeaderModule } from '#kit/shell/mobile-header.component';
import { QuiMobileHeaderService, QuiMobileHeaderType } from '#kit/shell/mobile-header.service';
import { QuiShellModule } from '#kit/shell/shell-container.component';
import { ApplicationFacade } from '#shared/application/application.facade';
import { DeviceUUIDFacade } from '#shared/application/device-uuid.facade';
import { environment } from '#shared/environment/environment';
import { LoginFacade } from '#shared/session/login.facade';
import { AppStoreService } from '#shared/storage/app-store.service';

import { bankProblems } from '../../../bank-problem.component';
import { publicForgotCredentials } from '../../../forgot-credentials/forgot-credentials.flow-names';
import { publicAuth } from '../../auth.flow-names';
import { ConfigurationButtonComponent } from '../../configuration-button.component';
import { loginAction } from '../../login-action';
import { LoginContinuationComponent } from '../../login-continuation.component';
import { LoginFormModel } from '../../login-form.model';
import { PasswordTries } from '../../password-tries';
import { SwitchLanguageComponent } from '../../switch-language.component';

/** The first page that a customer sees: user name and password. */
@Component({
  selector: 'app-login',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    ConfigurationButtonComponent,
    LoginContinuationComponent,
    QuiButtonModule,
    QuiFooterModule,
    QuiFormLayoutModule,
    QuiFormModule,
    QuiMobileHeaderModule,
    QuiPublicPasswordFieldModule,
    QuiPublicTextFieldModule,
    QuiShellModule,
    QuiTextModule,
    SwitchLanguageComponent,
    TranslatePipe,
  ],
  templateUrl: './login.component.html',
  styleUrl: './login.component.scss',
  providers: [PasswordTries],
})
export class AuthLoginViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly phone = inject(DeviceUUIDFacade);
  private readonly loginFacade = inject(LoginFacade);
  private readonly store = inject(AppStoreService);
  private readonly continuation = viewChild.required(LoginContinuationComponent);

  protected readonly configurable =
    environment.apiConfigurable ||
    environment.allowExportLabels ||
    environment.errorMonitoring ||
    environment.playground;
  protected readonly form = new LoginFormModel();
  /** False until it is clear that this phone remembers nobody: whom it remembers sees another page. */
  protected readonly isShown = signal(false);
  protected readonly tries = inject(PasswordTries);
  private readonly logIn = loginAction(
    () => this.loginFacade.doLogin({ ...this.form.getValues(), uuid: this.phone.deviceUUID.value }),
    {
      next: (answer) => this.handleLoginResponse(answer),
      failed: (failure) => this.tries.refuse(failure, this.form.getValues()),
    },
  );
  protected readonly problems = computed(() => bankProblems(this.logIn.failure(), this.tries.refusal()));

  constructor() {
    inject(QuiMobileHeaderService).setType(QuiMobileHeaderType.Transparent);
    inject(ApplicationFacade).ensureApplicationLoaded();
    // A phone that does not say its name can log in too.
    this.phone.loadLoginData().catch(() => undefined);
    forkJoin([this.read<string>('username'), this.read<boolean>('currentDeviceBiometric')])
      .pipe(takeUntilDestroyed())
      .subscribe(([username, isBiometric]) => {
        if (username || isBiometric) this.activeFlow.sendEvent({ name: publicAuth.steps.returnLogin });
        else this.isShown.set(true);
      });
    this.read<string>('onboarding-complete-true').subscribe((newUsername) => {
      if (newUsername) this.form.username.value = newUsername;
    });
  }

  protected doLogin(): void {
    // Keyboards add a blank behind a word, and Arabic ones have digits of their own.
    this.form.username.value = toLatinDigits(this.form.username.value).trim();
    this.form.showErrorsInView();
    if (this.form.getValid() && !this.continuation().isRunning()) this.logIn.run();
  }

  protected toForgotCredentials(): void {
    this.activeFlow.sendEvent({ name: publicForgotCredentials.flowName });
  }

  protected goToEnterIqama(): void {
    this.activeFlow.sendEvent({ name: publicAuth.steps.enterIqama });
  }

  private handleLoginResponse(answer: ValidateLoginResponse): void {
    this.tries.forget();
    this.continuation().goOn(answer);
  }

  private read<T>(key: string): Observable<T | null> {
    return this.store.getItem<T>(key).pipe(
      take(1),
      map((value) => value ?? null),
      catchError(() => of(null)), // a storage that cannot be read keeps nobody from logging in
    );
  }
}
