import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

/** Biometric login is on for this phone, or off for the one that the step's data names. */
@Component({
  selector: 'app-biometric-id-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `
    <app-generic-result-page
      [title]="deviceId ? 'private.biometric_id.deactivated.title' : 'private.biometric_id.activated.title'"
      [desc]="deviceId ? 'private.biometric_id.deactivated.description' : 'private.biometric_id.activated.description'"
      [params]="{ deviceId }"
      (done)="done()"
    />
  `,
})
export class BiometricIdSuccessComponent {
  private readonly activeFlow = inject(ActiveFlow);

  protected readonly deviceId = String(this.activeFlow.getData<number>('deviceId') ?? '');

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Confirm });
  }
}
