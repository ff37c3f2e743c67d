/*
 * Shows a notice page with two ways on, the sign-up as the primary button and the login as the
 * secondary one. Each button only sends a named event to the active flow; the component keeps no
 * state and waits for no answer.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { QuiButtonModule } from '#kit/display/button/button.component';

import { publicSignup } from '../../../signup/signup.flow-names';
import { publicAuth } from '../../auth.flow-names';
import { NoticePageComponent } from '../../notice-page.component';

/** For customers who only lack a user name. */
@Component({
  selector: 'app-redirect-to-signup',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [NoticePageComponent, QuiButtonModule, TranslatePipe],
  template: `
    <app-notice-page
      [title]="'public.auth.redirect.dear_customer' | translate"
      [description]="'public.auth.redirect.signup_description' | translate"
    >
      <qui-button
        type="full"
        typeStyle="primary"
        [text]="'public.auth.redirect.signup' | translate"
        (execute)="activeFlow.sendEvent({ name: signup })"
      />
      <qui-button
        type="full"
        typeStyle="secondary"
        [text]="'public.auth.redirect.login' | translate"
        (execute)="activeFlow.sendEvent({ name: login })"
      />
    </app-notice-page>
  `,
})
export class RedirectToSignupComponent {
  protected readonly activeFlow = inject(ActiveFlow);
  /**
   * This is the name of a whole flow, while the login below is a step of the auth flow. Both go
   * out through the same sendEvent call, so the receiving flow has to know both names.
   */
  protected readonly signup = publicSignup.flowName;
  protected readonly login = publicAuth.steps.login;
}
