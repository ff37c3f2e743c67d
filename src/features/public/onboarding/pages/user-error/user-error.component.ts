/*
 * Shows a failure page whose text is derived from the identity error held in the facade. Its
 * action starts a call to customer care, and closing the page sends the cancel event to the active
 * flow.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { InAppBrowserService, InAppBrowserTarget } from '#native/browsers/in-app-browser.service';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';
import { settings } from '#shared/settings';

import { identityProblem } from '../../identity/identity-problem';
import { OnBoardingFacade } from '../../onboarding.facade';

/** Says why the identity check has failed, and whom to call. */
@Component({
  selector: 'app-user-error-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `
    <app-generic-result-page
      iconType="failure"
      title="public.onboarding.userError.title"
      [desc]="problem"
      actionText="private.applyCreditCard.information.rejection.customerCare"
      (action)="callToCustomerCare()"
      (done)="onConfirm()"
    />
  `,
})
export class UserErrorViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly browser = inject(InAppBrowserService);

  /**
   * Worked out once, when the component is created, so the error has to be in the facade before
   * this page opens.
   */
  protected readonly problem = identityProblem(inject(OnBoardingFacade).retrieveNafathError);

  /**
   * Nothing is confirmed here in spite of the name: after a failed identity check, done means that
   * the flow is cancelled.
   */
  protected onConfirm(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Cancel });
  }

  protected callToCustomerCare(): void {
    // A tel: address is for the phone's own dialler, so it is opened with the system as target and
    // not inside the app.
    this.browser.open(`tel:${settings.phoneLines.customerCare}`, InAppBrowserTarget.SYSTEM).subscribe();
  }
}
