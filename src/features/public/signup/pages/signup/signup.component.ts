import { ChangeDetectionStrategy, Component, inject, viewChild } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { catchError, EMPTY, startWith, switchMap } from 'rxjs';

import { ApplicationFacade } from '#app/application/application.facade';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { BusyIndicatorService } from '#core/ui/busy-indicator.service';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

import { LoginFacade } from '../../../auth/login.facade';
import { OtpSheetComponent } from '../../../auth/otp/otp-sheet.component';
import { BankQuestion } from '../../../bank-question';
import { FailedAttempt } from '../../../errors/failed-attempt';
import { NewPasswordFieldsComponent } from '../../../new-password-fields.component';
import { QuestionPageComponent } from '../../../question-page.component';
import { SignupFormModel } from '../../signup-form.model';
import { SignUpFacade } from '../../signup.facade';

/** The customer chooses a user name and a password, and confirms them with a code. */
@Component({
  selector: 'app-signup-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    NewPasswordFieldsComponent,
    OtpSheetComponent,
    QuestionPageComponent,
    QuiIconsModule,
    QuiTextFieldModule,
    TranslatePipe,
  ],
  providers: [BankQuestion, BusyIndicatorService],
  templateUrl: './signup.component.html',
  styles: '.free { color: var(--good-700); }',
})
export class SignupViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly failedAttempt = inject(FailedAttempt);
  private readonly loginFacade = inject(LoginFacade);
  private readonly translate = inject(TranslateService);
  protected readonly facade = inject(SignUpFacade);
  protected readonly question = inject(BankQuestion);
  private readonly sheet = viewChild.required(OtpSheetComponent);

  protected readonly events = FlowEvents;
  protected readonly form = new SignupFormModel(this.translate, this.facade.draft);

  constructor() {
    inject(ApplicationFacade)
      .refreshApplication()
      .catch(() => undefined); // the error handler has told it
    this.checkUsernames();
  }

  protected send(name: string): void {
    this.activeFlow.sendEvent({ name });
  }

  protected onNext(): void {
    const { username, email } = this.form.getValues();
    this.facade.draft = { username, email };
    this.question.ask(
      this.facade.createUser(),
      () => this.sheet().openOtp(),
      (failure) => this.failedAttempt.tell(failure),
    );
  }

  /** The code was right. */
  protected doMfa(): void {
    const { username, password } = this.form.getValues();
    this.question.ask(this.facade.commitUser(username, password), () => this.send(FlowEvents.Confirm));
  }

  /** Asks for each possible name whether it is free. Without an answer the bank says so in the end. */
  private checkUsernames(): void {
    const { username } = this.form;
    username.valueChange$
      .pipe(
        startWith(username.value),
        switchMap((name) => {
          username.customErrors = undefined;
          return username.getValid() ? this.loginFacade.getIsFreeByUsername(name).pipe(catchError(() => EMPTY)) : EMPTY;
        }),
        takeUntilDestroyed(),
      )
      .subscribe((isFree) => {
        if (isFree === false) username.customErrors = this.translate.instant('public.signup.signUp.usernameTaken');
      });
  }
}
