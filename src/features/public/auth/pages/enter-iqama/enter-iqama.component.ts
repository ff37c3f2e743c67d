import { ChangeDetectionStrategy, Component, DestroyRef, ErrorHandler, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { finalize } from 'rxjs';

import type { RegisterCheckIdResponse } from '#api/records/registration';
import { ApplicationFacade } from '#app/application/application.facade';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import type { Response } from '#core/http/response';
import { blockWhileBusy } from '#core/ui/block-while-busy';
import { BusyIndicatorService } from '#core/ui/busy-indicator.service';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiFormModule } from '#kit/forms/form/form.component';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { QuiMobileHeaderModule } from '#kit/shell/mobile-header.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';
import { CommonFacade } from '#shared/common/common.facade';

import { publicInactiveAccount, somethingWentWrong } from '../../../errors/errors.flow-names';
import { NationalIdFormModel } from '../../../national-id-form.model';
import { OnBoardingFacade } from '../../../onboarding/onboarding.facade';
import { publicOnboarding } from '../../../onboarding/onboarding.flow-names';
import { publicAuth } from '../../auth.flow-names';

/** The beginning for everybody who has no user name here: the id tells what comes next. */
@Component({
  selector: 'app-enter-iqama',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    QuiButtonModule,
    QuiFormModule,
    QuiIconsModule,
    QuiMobileHeaderModule,
    QuiShellModule,
    QuiTextFieldModule,
    TranslatePipe,
  ],
  providers: [BusyIndicatorService],
  templateUrl: './enter-iqama.component.html',
  styleUrl: '../fast-login/fast-login.component.scss',
})
export class EnterIqamaComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly application = inject(ApplicationFacade);
  private readonly commonFacade = inject(CommonFacade);
  private readonly destroyRef = inject(DestroyRef);
  private readonly errorHandler = inject(ErrorHandler);
  private readonly onboardingFacade = inject(OnBoardingFacade);
  private readonly busyIndicator = inject(BusyIndicatorService);

  protected readonly form = new NationalIdFormModel(inject(TranslateService));

  constructor() {
    blockWhileBusy();
    // The check asks again when this one fails.
    this.commonFacade.getNewReference$().subscribe({ error: () => undefined });
  }

  protected verify(): void {
    this.form.showErrorsInView();
    if (!this.form.getValid() || this.busyIndicator.isBusy()) return;
    this.busyIndicator.addBusyIndicator('verifyNationalID');
    this.commonFacade
      .checkNationalId(this.form.nationalID.value)
      .pipe(
        takeUntilDestroyed(this.destroyRef),
        finalize(() => this.busyIndicator.removeBusyIndicator('verifyNationalID')),
      )
      .subscribe({
        next: (answer) => this.goOn(answer),
        error: (failure: Response) => this.showError(failure),
      });
  }

  protected back(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Back });
  }

  private goOn(answer: RegisterCheckIdResponse): void {
    this.onboardingFacade.setIsDormantUser(!!answer.dormant);
    this.activeFlow.sendEvent({ name: this.nextStep(answer) });
  }

  private nextStep(answer: RegisterCheckIdResponse): string {
    const { steps } = publicAuth;
    const { dormant, alreadyRegistered } = answer;
    if (dormant) return publicInactiveAccount.flowName;
    if (alreadyRegistered) return steps.redirectToLogin;
    if (Object.entries(answer.json()).some(([name, value]) => name.startsWith('has') && value)) {
      return steps.redirectToSignup;
    }
    const { showOpeningAccountReg } = this.application.applicationResponse.value ?? {};
    return showOpeningAccountReg === false ? steps.downloadVeltraMobile : publicOnboarding.flowName;
  }

  /** The error page shows the number of the attempt, for which the customer can ask the bank. */
  private showError(failure: Response): void {
    if (failure.status === 0 || !this.commonFacade.referenceResponse.value)
      return this.errorHandler.handleError(failure);
    this.commonFacade.setEnrollmentReferenceError(failure);
    this.activeFlow.sendEvent({ name: somethingWentWrong.steps.error });
  }
}
