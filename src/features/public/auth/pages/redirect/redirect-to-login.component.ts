/*
 * Shows a notice page with one button, which sends an event named after the login step to the
 * active flow. The component holds no state and does no navigation itself: the template takes the
 * name from a field and the flow decides what follows.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { QuiButtonModule } from '#kit/display/button/button.component';

import { publicAuth } from '../../auth.flow-names';
import { NoticePageComponent } from '../../notice-page.component';

/** For customers who have a user name already. */
@Component({
  selector: 'app-redirect-to-login',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [NoticePageComponent, QuiButtonModule, TranslatePipe],
  template: `
    <app-notice-page
      [title]="'public.auth.redirect.dear_customer' | translate"
      [description]="'public.auth.redirect.login_description' | translate"
    >
      <qui-button
        type="full"
        typeStyle="primary"
        [text]="'public.auth.redirect.login' | translate"
        (execute)="activeFlow.sendEvent({ name: login })"
      />
    </app-notice-page>
  `,
})
export class RedirectToLoginComponent {
  protected readonly activeFlow = inject(ActiveFlow);
  /**
   * Templates can read only members of the class, so the imported step name is kept in a field for
   * the button's handler.
   */
  protected readonly login = publicAuth.steps.login;
}
