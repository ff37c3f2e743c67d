/*
 * Shows one result page for two outcomes and tells them apart by the step's data alone. With a
 * device id the text speaks of a deactivation, without one of an activation. Leaving the page
 * sends Confirm, on which the flow ends.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

/** Biometric login is on for this phone, or off for the one that the step's data names. */
@Component({
  selector: 'app-biometric-id-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, TranslatePipe],
  template: `
    <app-generic-result-page
      title="private.security_and_privacy.success"
      desc="private.biometric_id.success_description"
      [params]="{ deviceId, subject: 'private.biometric_id.title' | translate, state: state | translate }"
      (done)="done()"
    />
  `,
})
export class BiometricIdSuccessComponent {
  private readonly activeFlow = inject(ActiveFlow);

  /**
   * Read once, when the page is created. Turning the number into text matters for the test below:
   * an id of 0 becomes "0", which still counts as present, while a missing id becomes empty and
   * means activated.
   */
  protected readonly deviceId = String(this.activeFlow.getData<number>('deviceId') ?? '');
  protected readonly state = this.deviceId
    ? 'private.biometric_id.states.deactivated'
    : 'private.biometric_id.states.activated';

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Confirm });
  }
}
