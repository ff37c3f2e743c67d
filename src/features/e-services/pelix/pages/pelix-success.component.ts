/*
 * Shows the result page that follows both a registration and a deletion of codes. The flow
 * supplies the text, and leaving the page sends Back, on which the flow ends.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

/** Codes were created, or one was deleted. */
@Component({
  selector: 'app-service-pelix-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `<app-generic-result-page
    title="private.e_service_pelix.notifications.success"
    [desc]="message"
    (done)="onDone()"
  />`,
})
export class ServicePelixSuccessComponent {
  private readonly activeFlow = inject(ActiveFlow);

  /**
   * Read once, when the page is created, so the flow has to pass the text key along as it moves
   * here.
   */
  protected readonly message = this.activeFlow.getData<string>('message');

  protected onDone(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Back });
  }
}
