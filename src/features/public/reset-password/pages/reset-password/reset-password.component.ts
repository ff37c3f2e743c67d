/*
 * Tells the customer why the user name is locked and offers one way on, the recovery of the
 * password. The button sends the name of the forgot-credentials flow as an event, and resetProcess
 * of the reset flow answers it by starting that flow. The form only displays the user name, so
 * nothing is read back from it.
 */
import { ChangeDetectionStrategy, Component, DestroyRef, inject } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';
import { LoginFacade } from '#shared/session/login.facade';

import { SwitchLanguageComponent } from '../../../auth/switch-language.component';
import { publicForgotCredentials } from '../../../forgot-credentials/forgot-credentials.flow-names';
import { ResetPasswordForm } from '../../reset-password.form';

/** The user name is locked: the only way on is a new password. */
@Component({
  selector: 'app-reset-password-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PageComponent, QuiTextFieldModule, SwitchLanguageComponent, TranslatePipe],
  template: `
    <app-page
      heading="public.resetPassword.components.reset.title"
      nextText="public.resetPassword.components.reset.actionButton"
      (next)="send(recovery)"
    >
      <app-switch-language headerAction />
      <span lead class="reason">{{ reason | translate }}</span>
      <qui-text-field class="qui-form-field--ltr" [model]="form.username" />
    </app-page>
  `,
  styles: '.reason { color: var(--bad-700); font-size: var(--text-s); }',
})
export class ResetPasswordViewComponent {
  protected readonly send = eventSender(publicForgotCredentials);

  /** The bank's own sentence, where it has refused a locked user name. */
  protected readonly reason =
    inject(ActiveFlow).getData<string>('reason') || 'public.resetPassword.components.reset.subtitle';
  /**
   * Doubles as the event name: resetProcess compares the event with this same flowName, so a
   * different value here would leave the button without effect.
   */
  protected readonly recovery = publicForgotCredentials.flowName;
  /**
   * The selected name is read once, when the page is created; without one the field stays empty
   * instead of receiving null or undefined.
   */
  protected readonly form = new ResetPasswordForm(inject(TranslateService), inject(LoginFacade).selectedUserName ?? '');

  constructor() {
    // The page creates the form itself, so it also has to dispose of it when it is destroyed.
    inject(DestroyRef).onDestroy(() => this.form.dispose());
  }
}
