/*
 * Takes the customer from the filled-in form to a confirmed user name. Next stores the draft and
 * runs begin, which asks the facade for a new attempt and then opens the code sheet. After the
 * right code, commit sends the user name and password still held in the form, and its Confirm
 * event lets the flow move to the result page. The form must therefore live as long as the sheet
 * is open.
 */
import { ChangeDetectionStrategy, Component, inject, viewChild } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { FlowEvents } from '#core/flows/flow-events';
import { ApplicationFacade } from '#shared/application/application.facade';
import { OtpSheetComponent } from '#shared/login-code/otp-sheet.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { LoginFacade } from '#shared/session/login.facade';

import { BankProblemComponent } from '../../../bank-problem.component';
import { FailedAttempt } from '../../../errors/failed-attempt';
import { NewUserFieldsComponent } from '../../../new-user-fields.component';
import { NewUserFormModel } from '../../../new-user-form.model';
import { SignUpFacade } from '../../signup.facade';

/** The customer chooses a user name and a password, and confirms them with a code. */
@Component({
  selector: 'app-signup-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [NewUserFieldsComponent, OtpSheetComponent, PageComponent, BankProblemComponent],
  templateUrl: './signup.component.html',
})
export class SignupViewComponent {
  private readonly failedAttempt = inject(FailedAttempt);
  private readonly loginFacade = inject(LoginFacade);
  protected readonly facade = inject(SignUpFacade);
  /**
   * A required view query throws when read before the view exists, so it is read only inside the
   * callback of begin.
   */
  private readonly sheet = viewChild.required(OtpSheetComponent);

  /**
   * Has to come after facade, since field initialisers run in order and this one reads the draft.
   * A customer who returns to the page finds the user name and email again.
   */
  protected readonly form = new NewUserFormModel(inject(TranslateService), 'public.signup.signUp.', this.facade.draft);

  /**
   * An arrow function keeps its hold on this component when it is passed on as a value.
   */
  protected readonly isFree = (username: string) => this.loginFacade.getIsFreeByUsername(username);
  protected readonly begin = pageAction(() => this.facade.createUser(), {
    next: () => this.sheet().openOtp(),
    failed: (failure) => this.failedAttempt.tell(failure),
  });
  /** After the right code. */
  protected readonly commit = pageAction(
    () => this.facade.commitUser(this.form.username.value, this.form.password.value),
    { next: FlowEvents.Confirm },
  );

  constructor() {
    // Nobody waits for the refresh, so the page appears meanwhile; without the catch a failure
    // would surface as an unhandled rejection.
    inject(ApplicationFacade)
      .refreshApplication()
      .catch(() => undefined); // the error handler has told it
  }

  /**
   * The draft is saved before the request starts, so it is kept even if the attempt fails. Only
   * the user name and email are picked out, which keeps both passwords out of the root-level
   * facade.
   */
  protected onNext(): void {
    const { username, email } = this.form.getValues();
    this.facade.draft = { username, email };
    this.begin.run();
  }
}
