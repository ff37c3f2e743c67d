import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

/** The aliases are registered. */
@Component({
  selector: 'app-e-service-ips-success-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `<app-generic-result-page
    title="private.eServiceIPS.success"
    desc="private.eServiceIPS.register_success_sub_title"
    (done)="done()"
  />`,
})
export class EserviceIpsSuccessView {
  private readonly activeFlow = inject(ActiveFlow);

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Success });
  }
}
