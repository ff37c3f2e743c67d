import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

/** The new password counts from now on. */
@Component({
  selector: 'app-forgot-credentials-reset-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `
    <app-generic-result-page
      title="public.forgotCredentials.reset.title"
      desc="public.forgotCredentials.reset.description"
      cancelText="public.forgotCredentials.buttons.login"
      (done)="goToLogin()"
    />
  `,
})
export class ForgotCredentialsResetViewComponent {
  private readonly activeFlow = inject(ActiveFlow);

  protected goToLogin(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Confirm });
  }
}
