import { ChangeDetectionStrategy, Component, inject, viewChild } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { ApplicationFacade } from '#shared/application/application.facade';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { BusyIndicatorService } from '#core/ui/busy-indicator.service';

import { LoginFacade } from '#shared/session/login.facade';
import { OtpSheetComponent } from '../../../auth/otp/otp-sheet.component';
import { BankQuestion } from '../../../bank-question';
import { FailedAttempt } from '../../../errors/failed-attempt';
import { NewUserFieldsComponent } from '../../../new-user-fields.component';
import { NewUserFormModel } from '../../../new-user-form.model';
import { QuestionPageComponent } from '../../../question-page.component';
import { SignUpFacade } from '../../signup.facade';

/** The customer chooses a user name and a password, and confirms them with a code. */
@Component({
  selector: 'app-signup-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [NewUserFieldsComponent, OtpSheetComponent, QuestionPageComponent, TranslatePipe],
  providers: [BankQuestion, BusyIndicatorService],
  templateUrl: './signup.component.html',
})
export class SignupViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly failedAttempt = inject(FailedAttempt);
  private readonly loginFacade = inject(LoginFacade);
  protected readonly facade = inject(SignUpFacade);
  protected readonly question = inject(BankQuestion);
  private readonly sheet = viewChild.required(OtpSheetComponent);

  protected readonly events = FlowEvents;
  protected readonly form = new NewUserFormModel(inject(TranslateService), 'public.signup.signUp.', this.facade.draft);

  protected readonly isFree = (username: string) => this.loginFacade.getIsFreeByUsername(username);

  constructor() {
    inject(ApplicationFacade)
      .refreshApplication()
      .catch(() => undefined); // the error handler has told it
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
}
