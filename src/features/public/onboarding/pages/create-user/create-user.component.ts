/*
 * Lets the customer fill in a user name, password, e-mail address and phone, and keeps a draft
 * while they type. The draft is read first and restored into the form, and only then do changes
 * get saved again. On the way out the name is checked once more: a free name puts the form's
 * values into the facade and returns the confirm event, a taken one puts an error on the field.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslateService } from '@ngx-translate/core';
import { merge, switchMap, tap } from 'rxjs';

import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { MobileFieldComponent } from '#shared/forms/mobile-field.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';

import { BankProblemComponent } from '../../../bank-problem.component';
import { NewUserFieldsComponent } from '../../../new-user-fields.component';
import { knownMobile } from '../../mobile-number';
import { type Draft, NewUserDraft } from '../../new-user-draft';
import { OnBoardingFacade } from '../../onboarding.facade';
import { OnboardingCreateUserForm } from './create-user.form';
import { PasswordAdviceComponent } from './password-advice.component';

/** The customer chooses how to log in from now on. */
@Component({
  selector: 'app-onboarding-create-user-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [NewUserFieldsComponent, PasswordAdviceComponent, PageComponent, BankProblemComponent, MobileFieldComponent],
  templateUrl: './create-user.component.html',
})
export class OnboardingCreateUserViewComponent {
  private readonly draft = inject(NewUserDraft);
  private readonly facade = inject(OnBoardingFacade);
  private readonly translate = inject(TranslateService);

  protected readonly form = new OnboardingCreateUserForm(this.translate);
  protected readonly isFree = (username: string) => this.facade.loadIsFreeByUsername(username);
  /** A name that was taken meanwhile is told here, not after the account has been opened. */
  protected readonly checkName = pageAction(() => this.isFree(this.form.username.value), {
    // goOn() returns a flow event and tellTaken() returns nothing, so a taken name gives
    // pageAction no event to move on with.
    next: (isFree) => (isFree ? this.goOn() : this.tellTaken()),
  });

  /**
   * The order matters: switchMap starts to listen after restore() has run for the draft, so the
   * empty fields at the start cannot overwrite what was kept. takeUntilDestroyed() needs an
   * injection context when it gets no argument, which is why this is wired up in the constructor.
   */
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

  /**
   * The values must be in the facade before the event is returned, because the PIN page reads the
   * phone from there as soon as it is created.
   */
  private goOn(): FlowEvent<'confirm'> {
    this.facade.createUserFormData = this.form.getValues();
    return { name: FlowEvents.Confirm };
  }

  private tellTaken(): void {
    this.form.username.customErrors = this.translate.instant('public.signup.signUp.usernameTaken');
  }

  /** What was typed before comes first. The phone is the one that the bank knows; only without one it can be typed. */
  private restore(draft: Draft): void {
    // The defaults here and in the next line step in for undefined only, while the || further down
    // also passes over an empty string. An empty name in the draft therefore gives way to
    // dormantUsername.
    const { createUserFormData, customerDataResponse, dormantUsername = '', onlineAccountOpeningDetails } = this.facade;
    const { email = '', mobile } = customerDataResponse.value?.personalInformation ?? {};
    const knownPhone = knownMobile(onlineAccountOpeningDetails.value?.mobileNumber) || knownMobile(mobile);
    this.form.setValues({
      username: draft.username || dormantUsername,
      password: createUserFormData.password,
      confirmPassword: createUserFormData.password,
      email: draft.email || email,
      phone: knownPhone || draft.phone,
    });
    // A known number locks the field, and an empty result leaves it open for typing.
    this.form.phone.disabled = !!knownPhone;
  }
}
