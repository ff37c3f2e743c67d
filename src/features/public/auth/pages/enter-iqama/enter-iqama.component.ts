import { ChangeDetectionStrategy, Component, inject, viewChild } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import type { RegisterCheckIdResponse } from '#api/records/public/registration';
import { ActiveFlow } from '#core/flows/active-flow';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { ApplicationFacade } from '#shared/application/application.facade';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { CommonFacade } from '#shared/reference/common.facade';

import { BankProblemComponent } from '../../../bank-problem.component';
import { publicInactiveAccount } from '../../../errors/errors.flow-names';
import { FailedAttempt } from '../../../errors/failed-attempt';
import { NationalIdFormModel } from '../../../national-id-form.model';
import { VerifyIdentityHubComponent } from '../../../onboarding/identity/verify-identity-hub.component';
import { OnBoardingFacade } from '../../../onboarding/onboarding.facade';
import { publicOnboarding } from '../../../onboarding/onboarding.flow-names';
import { publicAuth } from '../../auth.flow-names';
import { SwitchLanguageComponent } from '../../switch-language.component';

/** The beginning for everybody who has no user name here: the id tells what comes next. */
@Component({
  selector: 'app-enter-iqama',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    PageComponent,
    BankProblemComponent,
    QuiTextFieldModule,
    SwitchLanguageComponent,
    VerifyIdentityHubComponent,
  ],
  templateUrl: './enter-iqama.component.html',
})
export class EnterIqamaComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly application = inject(ApplicationFacade);
  private readonly commonFacade = inject(CommonFacade);
  private readonly failedAttempt = inject(FailedAttempt);
  private readonly onboardingFacade = inject(OnBoardingFacade);
  private readonly identityHub = viewChild.required(VerifyIdentityHubComponent);

  protected readonly onboarding = publicOnboarding.flowName;
  protected readonly form = new NationalIdFormModel(inject(TranslateService));
  protected readonly verify = pageAction(() => this.commonFacade.checkNationalId(this.form.nationalID.value), {
    next: (answer) => this.goOn(answer),
    failed: (failure) => this.failedAttempt.tell(failure),
  });

  constructor() {
    // The check asks again when this one fails.
    this.commonFacade.getNewReference$().subscribe({ error: () => undefined });
  }

  protected send(name: string): void {
    this.activeFlow.sendEvent({ name });
  }

  private goOn(answer: RegisterCheckIdResponse): void {
    this.onboardingFacade.setIsDormantUser(!!answer.dormant, this.form.nationalID.value);
    const nextStep = this.nextStep(answer);
    if (nextStep) this.send(nextStep);
    else this.identityHub().open();
  }

  /** Nothing for somebody new, who has to prove first who they are. */
  private nextStep(answer: RegisterCheckIdResponse): string | undefined {
    const { steps } = publicAuth;
    if (answer.dormant) return publicInactiveAccount.flowName;
    if (answer.alreadyRegistered) return steps.redirectToLogin;
    if (Object.entries(answer.json()).some(([name, value]) => name.startsWith('has') && value)) {
      return steps.redirectToSignup;
    }
    const { showOpeningAccountReg } = this.application.applicationResponse.value ?? {};
    return showOpeningAccountReg === false ? steps.downloadVeltraMobile : undefined;
  }
}
