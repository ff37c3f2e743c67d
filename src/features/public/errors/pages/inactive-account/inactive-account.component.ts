import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { PageComponent } from '#shared/page/page.component';

import { VerifyIdentityComponent } from '../../../onboarding/identity/verify-identity.component';
import { publicOnboarding } from '../../../onboarding/onboarding.flow-names';

/** Tells customers who were away for long that their account sleeps. Whoever proves who they are can wake it. */
@Component({
  selector: 'app-inactive-account-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiIconsModule, PageComponent, TranslatePipe, VerifyIdentityComponent],
  templateUrl: './inactive-account.component.html',
  styleUrl: '../message.scss',
})
export class InactiveAccountViewComponent {
  private readonly activeFlow = inject(ActiveFlow);

  protected readonly back = FlowEvents.Back;

  protected toOnboarding(): void {
    this.activeFlow.sendEvent({ name: publicOnboarding.steps.success });
  }
}
