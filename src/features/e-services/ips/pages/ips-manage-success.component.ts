import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

import { IpsFacade } from '../ips.facade';

/** The mobile number, or every alias of an account, is removed. */
@Component({
  selector: 'app-e-service-ips-manage-success-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `<app-generic-result-page title="private.eServiceIPS.success" [desc]="subtitle" (done)="done()" />`,
})
export class EserviceIpsManageSuccessView {
  private readonly activeFlow = inject(ActiveFlow);

  protected readonly subtitle =
    inject(IpsFacade).editIps === 'DEACTIVE_ACCOUNT'
      ? 'private.eServiceIPS.manage_deactivate_success_sub_title'
      : 'private.eServiceIPS.manage_mobile_success_sub_title';

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Success });
  }
}
