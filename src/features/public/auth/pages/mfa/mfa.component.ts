import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiShellModule } from '#kit/shell/shell-container.component';

import { publicAuth } from '../../auth.flow-names';

/** Only the bank's mark: the login pages ask for the code themselves. */
@Component({
  selector: 'app-auth-mfa-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiShellModule],
  template: `
    <qui-shell-container class="qui-shell-container--public">
      <img src="assets/images/KNQlogo.svg" alt="" />
    </qui-shell-container>
  `,
  styles: 'img { display: block; inline-size: 4rem; margin: 36vh auto; }',
})
export class AuthMfaViewComponent {
  private readonly activeFlow = inject(ActiveFlow);

  doMfa(result?: string): void {
    this.activeFlow.sendEvent({ name: result === FlowEvents.Cancel ? FlowEvents.Back : publicAuth.steps.terms });
  }
}
