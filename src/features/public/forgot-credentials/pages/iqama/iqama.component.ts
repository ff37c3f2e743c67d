import { ChangeDetectionStrategy, Component, DestroyRef, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslateService } from '@ngx-translate/core';
import { concatMap, type Observable, take } from 'rxjs';

import type { CheckIdResponseNew } from '#api/records/public/registration';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { CommonFacade } from '#shared/reference/common.facade';

import { BankProblemComponent } from '../../../bank-problem.component';
import { publicInactiveAccount } from '../../../errors/errors.flow-names';
import { FailedAttempt } from '../../../errors/failed-attempt';
import { NationalIdFormModel } from '../../../national-id-form.model';
import { OnBoardingFacade } from '../../../onboarding/onboarding.facade';
import { ForgotCredentialsFacade, ForgotCredentialsType } from '../../forgot-credentials.facade';
import { publicForgotCredentials } from '../../forgot-credentials.flow-names';

/** Asks who the customer is. */
@Component({
  selector: 'app-forgot-credentials-iqama-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PageComponent, BankProblemComponent, QuiTextFieldModule],
  template: `
    <app-page
      [heading]="texts.title"
      [lead]="texts.description"
      [form]="form"
      nextText="public.forgotCredentials.buttons.next"
      [backEvent]="backEvent"
      canCancel
      [cancelEvent]="events.Confirm"
      (next)="verifyCredentials.run()"
    >
      <qui-text-field class="qui-form-field--ltr" mask="0000000000" [model]="form.nationalID" />
      <app-bank-problem aboveAction [failure]="verifyCredentials.failure()" />
    </app-page>
  `,
})
export class ForgotCredentialsIqamaViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly commonFacade = inject(CommonFacade);
  private readonly destroyRef = inject(DestroyRef);
  private readonly facade = inject(ForgotCredentialsFacade);
  private readonly failedAttempt = inject(FailedAttempt);
  private readonly onboardingFacade = inject(OnBoardingFacade);
  private readonly translate = inject(TranslateService);

  protected readonly events = FlowEvents;
  protected readonly texts =
    this.facade.typeOfCredentials === ForgotCredentialsType.FORGOT_USERNAME
      ? {
          title: 'public.forgotCredentials.iqama.mainTitle.username',
          description: 'public.forgotCredentials.iqama.description.username',
        }
      : {
          title: 'public.forgotCredentials.iqama.mainTitle.password',
          description: 'public.forgotCredentials.iqama.description.password',
        };
  /** Whoever came straight here also goes straight back. */
  protected readonly backEvent = this.activeFlow.getData<string>('flowName')
    ? () => this.activeFlow.sendEvent({ name: publicForgotCredentials.events.backToReturnLoginOrResetPass })
    : FlowEvents.Back;
  protected readonly form = new NationalIdFormModel(this.translate);
  protected readonly verifyCredentials = pageAction(() => this.checkId(), {
    next: (answer) => this.goOn(answer),
    failed: (failure) => this.failedAttempt.tell(failure),
  });

  constructor() {
    this.form.nationalID.value = this.facade.nationalId.value ?? '';
    // The check asks again when this one fails.
    this.commonFacade.getNewReference$().subscribe({ error: () => undefined });
  }

  private send(name: string): void {
    this.activeFlow.sendEvent({ name });
  }

  private checkId(): Observable<CheckIdResponseNew> {
    const id = this.form.nationalID.value;
    this.facade.setNationalId(id);
    return this.commonFacade
      .getReference$()
      .pipe(concatMap(({ enrollmentReference }) => this.facade.checkNationalId(id, enrollmentReference)));
  }

  private goOn({ alreadyRegistered, dormant }: CheckIdResponseNew): void {
    this.onboardingFacade.setIsDormantUser(!!dormant, this.form.nationalID.value);
    if (dormant) this.send(publicInactiveAccount.flowName);
    else if (alreadyRegistered) this.send(FlowEvents.Next);
    else this.tellUnknown();
  }

  private tellUnknown(): void {
    const { nationalID } = this.form;
    nationalID.customErrors = this.translate.instant('public.auth.common.errors.alreadyNotRegistered');
    nationalID.valueChange$
      .pipe(take(1), takeUntilDestroyed(this.destroyRef))
      .subscribe(() => (nationalID.customErrors = undefined));
  }
}
