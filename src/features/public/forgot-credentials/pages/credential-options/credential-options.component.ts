import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { FlowEvents } from '#core/flows/flow-events';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { ApplicationFacade } from '#shared/application/application.facade';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';

import { publicAuth } from '../../../auth/auth.flow-names';
import { hasCardLogin } from '../../../auth/card-login';
import { ForgotCredentialsFacade, ForgotCredentialsType } from '../../forgot-credentials.facade';

/** Asks what the customer has forgotten. */
@Component({
  selector: 'app-credentials-options',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PageComponent, QuiIconsModule, TranslatePipe],
  templateUrl: './credential-options.component.html',
  styleUrl: './credential-options.component.scss',
})
export class ForgotCredentialsOptionsComponent {
  private readonly facade = inject(ForgotCredentialsFacade);
  protected readonly send = eventSender(publicAuth);

  protected readonly events = FlowEvents;
  protected readonly fastLogin = publicAuth.flowName;
  protected readonly hasFastLogin = hasCardLogin(inject(ApplicationFacade));
  protected readonly options = [
    {
      type: ForgotCredentialsType.FORGOT_USERNAME,
      icon: 'user',
      text: 'public.forgotCredentials.options.radioButtons.username',
    },
    {
      type: ForgotCredentialsType.FORGOT_PASSWORD,
      icon: 'password',
      text: 'public.forgotCredentials.options.radioButtons.password',
    },
  ];
  protected readonly chosen = signal(this.facade.typeOfCredentials);

  protected choose(type: ForgotCredentialsType): void {
    this.chosen.set(type);
    this.facade.typeOfCredentials = type;
  }
}
