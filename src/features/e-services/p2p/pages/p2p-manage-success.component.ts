import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

/** The subscription has ended. */
@Component({
  selector: 'app-p2p-manage-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `<app-generic-result-page
    title="private.eServiceP2p.manage.success_header"
    desc="private.eServiceP2p.manage.success_description"
    (done)="close()"
  />`,
})
export class P2pManageSuccessComponent {
  private readonly activeFlow = inject(ActiveFlow);

  protected close(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Back });
  }
}
