import { ChangeDetectionStrategy, Component, ErrorHandler, inject, viewChild } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { errorBody } from '#core/http/response';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiNotificationService } from '#kit/overlays/notification/notification.service';
import { ApplicationFacade } from '#shared/application/application.facade';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { LoginFacade } from '#shared/session/login.facade';

import { BankProblemComponent } from '../../../bank-problem.component';
import { CardFieldsComponent } from '../../../forgot-credentials/card-fields.component';
import { ForgotCredentialsVerifyForm } from '../../../forgot-credentials/forgot-credentials-verify.form';
import { publicAuth } from '../../auth.flow-names';
import { LoginContinuationComponent } from '../../login-continuation.component';
import { secretProblem } from '../../password-tries';
import { SwitchLanguageComponent } from '../../switch-language.component';

/** Wrong PINs in a row for one card. */
const TRIES = 3;

/** The login with a card and its PIN. */
@Component({
  selector: 'app-auth-fast-login-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    CardFieldsComponent,
    LoginContinuationComponent,
    PageComponent,
    BankProblemComponent,
    QuiTextModule,
    SwitchLanguageComponent,
    TranslatePipe,
  ],
  templateUrl: './fast-login.component.html',
})
export class AuthFastLoginViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly errorHandler = inject(ErrorHandler);
  private readonly loginFacade = inject(LoginFacade);
  private readonly notices = inject(QuiNotificationService);
  private readonly translate = inject(TranslateService);
  private readonly continuation = viewChild.required(LoginContinuationComponent);

  protected readonly form = new ForgotCredentialsVerifyForm(inject(ApplicationFacade));
  /** The card of the last wrong PIN, and how many there were in a row. */
  private failures = { card: '', count: 0 };

  protected readonly logIn = pageAction(
    () => this.loginFacade.doFastLogin({ ...this.form.getCard(), grant_type: 'password' }),
    {
      next: (answer) => this.continuation().goOn(answer),
      failed: (failure) => this.refuse(failure),
    },
  );

  private refuse(failure: unknown): void {
    const problem = secretProblem(failure);
    // Only the bank knows whether a PIN was wrong: a failure of its own, or of this phone, is no try.
    if (!problem) return this.errorHandler.handleError(failure);
    this.notices.hideAllNotifications();
    this.form.password.clear();
    const card = this.form.cardNumber;
    this.failures = { card, count: card === this.failures.card ? this.failures.count + 1 : 1 };
    const triesLeft = TRIES - this.failures.count;
    if (problem === 'locked' || !triesLeft)
      return this.activeFlow.sendEvent({ name: publicAuth.steps.fastLoginBlocked });
    this.notices.danger({
      title: errorBody(failure).message,
      description: this.translate.instant('public.auth.components.fastLogin.incorrectPin', { param: triesLeft }),
    });
  }
}
