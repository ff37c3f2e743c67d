/*
 * Shows the result page for a changed password, with a subject and a state filled into its text.
 * When that page is done, the active flow gets a Confirm event, and the change password flow
 * answers it by ending.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

/**
 * Title and description go in as translation keys, but the two params are already translated here.
 */
@Component({
  selector: 'app-security-privacy-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, TranslatePipe],
  template: `
    <app-generic-result-page
      title="private.security_and_privacy.success"
      desc="private.security_and_privacy.changePassword.success_message"
      [params]="{
        subject: 'private.security_and_privacy.changePassword.success_subject' | translate,
        state: 'private.security_and_privacy.changePassword.success_state' | translate,
      }"
      (done)="done()"
    />
  `,
})
export class SecurityAndPrivacySuccessViewComponent {
  private readonly activeFlow = inject(ActiveFlow);

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Confirm });
  }
}
