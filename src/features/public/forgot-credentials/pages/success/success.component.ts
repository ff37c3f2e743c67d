import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';
import { LoaderVerificationComponent } from '#shared/results/loader-verification.component';
import { copier } from '#shared/rows/copier';
import { AppStoreService } from '#shared/storage/app-store.service';

import { ForgotCredentialsFacade, ForgotCredentialsType } from '../../forgot-credentials.facade';

/** The customer has proved who they are: here is the user name, or the way to a new password. */
@Component({
  selector: 'app-forgot-credentials-success-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, LoaderVerificationComponent, TranslatePipe],
  template: `
    @if (isPassword) {
      <app-loader-verification
        image="assets/images/lumen/checkmark-shield.svg"
        [textTitle]="'public.forgotCredentials.success.titleForPassword' | translate"
        [textFooter]="'public.forgotCredentials.success.passwordComesNext' | translate"
      />
    } @else {
      <app-generic-result-page
        cancelText="public.forgotCredentials.buttons.login"
        title="public.forgotCredentials.success.titleForUsername"
        [params]="{ username }"
        actionText="public.forgotCredentials.success.copy"
        (action)="copy(username)"
        (done)="goToLogin()"
      />
    }
  `,
})
export class ForgotCredentialsSuccessViewComponent {
  private readonly activeFlow = inject(ActiveFlow);

  protected readonly copy = copier('public.forgotCredentials.success.copied');
  protected readonly isPassword: boolean;
  protected readonly username: string;

  constructor() {
    const { typeOfCredentials, username } = inject(ForgotCredentialsFacade);
    this.isPassword = typeOfCredentials === ForgotCredentialsType.FORGOT_PASSWORD;
    this.username = username;
    inject(AppStoreService).setItem('loginAttempts', null); // earlier failures say nothing any more
  }

  protected goToLogin(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Confirm });
  }
}
