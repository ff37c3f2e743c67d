import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { merge, switchMap, tap } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { BusyIndicatorService } from '#core/ui/busy-indicator.service';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';

import { BankQuestion } from '../../../bank-question';
import { NewUserFieldsComponent } from '../../../new-user-fields.component';
import { QuestionPageComponent } from '../../../question-page.component';
import { countryCodeOf, toLocalMobile } from '../../mobile-number';
import { type Draft, NewUserDraft } from '../../new-user-draft';
import { OnBoardingFacade } from '../../onboarding.facade';
import { OnboardingCreateUserForm } from './create-user.form';
import { PasswordAdviceComponent } from './password-advice.component';

/** The customer chooses how to log in from now on. */
@Component({
  selector: 'app-onboarding-create-user-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [NewUserFieldsComponent, PasswordAdviceComponent, QuestionPageComponent, QuiTextFieldModule, TranslatePipe],
  providers: [BankQuestion, BusyIndicatorService],
  templateUrl: './create-user.component.html',
})
export class OnboardingCreateUserViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly draft = inject(NewUserDraft);
  private readonly facade = inject(OnBoardingFacade);
  private readonly question = inject(BankQuestion);
  private readonly translate = inject(TranslateService);

  protected readonly events = FlowEvents;
  protected readonly form = new OnboardingCreateUserForm(this.translate);
  protected readonly countryCode = countryCodeOf(this.translate.instant('public.onboarding.createUser.phoneExtension'));
  protected readonly isFree = (username: string) => this.facade.loadIsFreeByUsername(username);

  constructor() {
    const { email, phone, username } = this.form;
    this.draft
      .read()
      .pipe(
        tap((draft) => this.restore(draft)),
        switchMap(() => merge(username.valueChange$, email.valueChange$, phone.valueChange$)),
        takeUntilDestroyed(),
      )
      .subscribe(() => this.draft.keep(this.form.getValues()));
  }

  protected send(name: string): void {
    this.activeFlow.sendEvent({ name });
  }

  /** A name that was taken meanwhile is told here, not after the account has been opened. */
  protected onNext(): void {
    const { username } = this.form;
    this.question.ask(this.isFree(username.value), (isFree) => {
      if (!isFree) return void (username.customErrors = this.translate.instant('public.signup.signUp.usernameTaken'));
      this.facade.createUserFormData = this.form.getValues();
      this.send(FlowEvents.Confirm);
    });
  }

  /** What was typed before comes first. The phone is the one that the bank knows; only without one it can be typed. */
  private restore(draft: Draft): void {
    const { createUserFormData, customerDataResponse, dormantUsername = '', onlineAccountOpeningDetails } = this.facade;
    const { email = '', mobile } = customerDataResponse.value?.personalInformation ?? {};
    const knownPhone = toLocalMobile(onlineAccountOpeningDetails.value?.mobileNumber) || toLocalMobile(mobile);
    this.form.setValues({
      username: draft.username || dormantUsername,
      password: createUserFormData.password,
      confirmPassword: createUserFormData.password,
      email: draft.email || email,
      phone: knownPhone || draft.phone,
    });
    this.form.phone.disabled = !!knownPhone;
  }
}
