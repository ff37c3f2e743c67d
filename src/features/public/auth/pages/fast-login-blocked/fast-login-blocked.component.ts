import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiButtonModule } from '#kit/display/button/button.component';

import { NoticePageComponent } from '../../notice-page.component';

/** After three wrong PINs in a row for one card. */
@Component({
  selector: 'app-fast-login-blocked',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [NoticePageComponent, QuiButtonModule, TranslatePipe],
  template: `
    <app-notice-page
      [title]="'public.auth.fastLoginBlocked.title' | translate"
      [description]="'public.auth.fastLoginBlocked.description' | translate"
    >
      <qui-button
        type="full"
        typeStyle="primary"
        [text]="'public.auth.fastLoginBlocked.button' | translate"
        (execute)="activeFlow.sendEvent({ name: confirm })"
      />
    </app-notice-page>
  `,
})
export class FastLoginBlockedComponent {
  protected readonly activeFlow = inject(ActiveFlow);
  protected readonly confirm = FlowEvents.Confirm;
}
