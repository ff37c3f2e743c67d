import { ChangeDetectionStrategy, Component, DestroyRef, inject, signal } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { TranslateService } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { ContactCustomerCareHubComponent } from '#shared/contact/contact-customer-care-hub.component';
import { CommonFacade } from '#shared/reference/common.facade';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

import { identityProblem } from '../../../onboarding/identity/identity-problem';
import { OnBoardingFacade } from '../../../onboarding/onboarding.facade';

/** What failed, the number under which the bank finds the attempt, and whom to call. */
@Component({
  selector: 'app-something-went-wrong-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ContactCustomerCareHubComponent, GenericResultPageComponent],
  templateUrl: './something-went-wrong.component.html',
})
export class SomethingWentWrongViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly commonFacade = inject(CommonFacade);
  private readonly onboardingFacade = inject(OnBoardingFacade);
  private readonly translate = inject(TranslateService);

  protected readonly description = signal('');
  protected readonly reference = toSignal(this.commonFacade.referenceResponse.valueNotNull$);

  constructor() {
    this.commonFacade.enrollmentReferenceError$
      .pipe(takeUntilDestroyed())
      .subscribe((description) => this.description.set(description || this.identityProblem()));
    // The next failure must not be explained with this one.
    inject(DestroyRef).onDestroy(() => this.commonFacade.setEnrollmentReferenceError(''));
  }

  protected onDone(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Cancel });
  }

  private identityProblem(): string {
    const error = this.onboardingFacade.retrieveNafathError;
    return error && this.translate.instant(identityProblem(error));
  }
}
