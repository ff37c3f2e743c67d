import { ChangeDetectionStrategy, Component, inject, viewChild } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { catchError, EMPTY } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import { errorBody, isRefusal } from '#core/http/response';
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

/** Refused tries in a row for one card. */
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
  private readonly loginFacade = inject(LoginFacade);
  private readonly notices = inject(QuiNotificationService);
  private readonly translate = inject(TranslateService);
  private readonly continuation = viewChild.required(LoginContinuationComponent);

  protected readonly form = new ForgotCredentialsVerifyForm(inject(ApplicationFacade));
  /** The card of the last refusal, and how many there were in a row. */
  private failures = { card: '', count: 0 };

  protected readonly logIn = pageAction(
    () =>
      this.loginFacade.doFastLogin({ ...this.form.getCard(), grant_type: 'password' }).pipe(
        catchError((failure: unknown) => {
          // A failure of the bank, or of this phone, is no try. A 401 is one: there is no session yet that could end.
          if (!isRefusal(failure)) throw failure;
          this.refuse(failure);
          return EMPTY;
        }),
      ),
    { next: (answer) => this.continuation().goOn(answer) },
  );

  private refuse(failure: unknown): void {
    this.notices.hideAllNotifications();
    this.form.password.clear();
    const card = this.form.cardNumber;
    this.failures = { card, count: card === this.failures.card ? this.failures.count + 1 : 1 };
    const triesLeft = TRIES - this.failures.count;
    if (secretProblem(failure) === 'locked' || !triesLeft)
      return this.activeFlow.sendEvent({ name: publicAuth.steps.fastLoginBlocked });
    this.notices.danger({
      title: errorBody(failure).message,
      description: this.translate.instant('public.auth.components.fastLogin.incorrectPin', { param: triesLeft }),
    });
  }
}
