import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

import { register } from '../e-service-p2p.flow-names';

/** The customer can be paid by mobile number. */
@Component({
  selector: 'app-register-p2p-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `<app-generic-result-page
    title="private.eServiceP2p.register.success_header"
    desc="private.eServiceP2p.register.success_description"
    (done)="onDone()"
  />`,
})
export class RegisterP2pSuccessComponent {
  private readonly activeFlow = inject(ActiveFlow);

  protected onDone(): void {
    this.activeFlow.sendEvent({ name: register.events.done });
  }
}
