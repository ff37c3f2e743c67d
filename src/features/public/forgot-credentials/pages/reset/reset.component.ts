import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

/** The new password counts from now on. */
@Component({
  selector: 'app-forgot-credentials-reset-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, QuiButtonModule, TranslatePipe],
  template: `
    <app-generic-result-page
      title="public.forgotCredentials.reset.title"
      desc="public.forgotCredentials.reset.description"
      (done)="goToLogin()"
    >
      <ng-template #actionTemplate>
        <qui-button
          type="full"
          typeStyle="primary"
          [text]="'public.forgotCredentials.buttons.login' | translate"
          (execute)="goToLogin()"
        />
      </ng-template>
    </app-generic-result-page>
  `,
})
export class ForgotCredentialsResetViewComponent {
  private readonly activeFlow = inject(ActiveFlow);

  protected goToLogin(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Confirm });
  }
}
