import { ChangeDetectionStrategy, Component, DestroyRef, ErrorHandler, inject, viewChild } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { finalize } from 'rxjs';

import { LoginTokenRequestEnums } from '#api/records/login';
import { ApplicationFacade } from '#app/application/application.facade';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import type { Response } from '#core/http/response';
import { BusyIndicatorService } from '#core/ui/busy-indicator.service';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiFormModule } from '#kit/forms/form/form.component';
import { QuiPasswordFieldModule } from '#kit/forms/password-field/password-field.component';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { QuiNotificationService } from '#kit/overlays/notification/notification.service';
import { QuiFormLayoutModule } from '#kit/layout/form-layout.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { QuiMobileHeaderModule } from '#kit/shell/mobile-header.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';

import { ForgotCredentialsVerifyForm } from '../../../forgot-credentials/forgot-credentials-verify.form';
import { publicAuth } from '../../auth.flow-names';
import { LoginContinuationComponent } from '../../login-continuation.component';
import { LoginFacade } from '../../login.facade';

const { Type } = LoginTokenRequestEnums;
/** Wrong PINs in a row for one card. */
const TRIES = 3;

/** The login with a card and its PIN. */
@Component({
  selector: 'app-auth-fast-login-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    LoginContinuationComponent,
    QuiButtonModule,
    QuiDropdownFieldModule,
    QuiFormLayoutModule,
    QuiFormModule,
    QuiIconsModule,
    QuiMobileHeaderModule,
    QuiPasswordFieldModule,
    QuiShellModule,
    QuiTextFieldModule,
    QuiTextModule,
    TranslatePipe,
  ],
  providers: [BusyIndicatorService],
  templateUrl: './fast-login.component.html',
  styleUrl: './fast-login.component.scss',
})
export class FastLoginComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly destroyRef = inject(DestroyRef);
  private readonly errorHandler = inject(ErrorHandler);
  private readonly loginFacade = inject(LoginFacade);
  private readonly notices = inject(QuiNotificationService);
  private readonly translate = inject(TranslateService);
  private readonly busyIndicator = inject(BusyIndicatorService);
  private readonly continuation = viewChild.required(LoginContinuationComponent);

  protected readonly form = new ForgotCredentialsVerifyForm(this.translate, inject(ApplicationFacade));
  /** The card of the last wrong PIN, and how many there were in a row. */
  private failures = { card: '', count: 0 };

  constructor() {
    this.destroyRef.onDestroy(() => this.form.dispose());
  }

  protected submitClicked(): void {
    if (!this.form.getValid() || this.busyIndicator.isBusy()) return;
    this.busyIndicator.addBusyIndicator('fastLoginVerifyCard');
    this.form.password.customErrors = undefined;
    const { cardNumber, password, verifyProductSelect } = this.form;
    const isDebit = verifyProductSelect.value === 'debitCard';
    this.loginFacade
      .doFastLogin({
        atmCardNumber: isDebit ? cardNumber : null,
        creditCardNumber: isDebit ? null : cardNumber,
        password: password.value,
        type: isDebit ? Type.ATM : Type.CCARD,
        grant_type: 'password',
      })
      .pipe(
        takeUntilDestroyed(this.destroyRef),
        finalize(() => this.busyIndicator.removeBusyIndicator('fastLoginVerifyCard')),
      )
      .subscribe({
        next: (answer) => this.continuation().goOn(answer),
        error: (failure: Response) => this.countFailure(failure),
      });
  }

  protected cancel(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Back });
  }

  private countFailure(failure: Response): void {
    this.notices.hideAllNotifications();
    if (failure.status === 0) {
      // The bank has seen no PIN, so this was no try.
      this.form.password.customErrors = this.translate.instant('public.auth.components.loginCTA.noAnswer');
      return this.errorHandler.handleError(failure);
    }
    this.form.password.clear();
    const card = this.form.cardNumber;
    this.failures = { card, count: card === this.failures.card ? this.failures.count + 1 : 1 };
    const triesLeft = TRIES - this.failures.count;
    if (!triesLeft) return this.activeFlow.sendEvent({ name: publicAuth.steps.fastLoginBlocked });
    this.notices.danger({
      description: this.translate.instant('public.auth.components.fastLogin.incorrectPin', { param: triesLeft }),
    });
  }
}
