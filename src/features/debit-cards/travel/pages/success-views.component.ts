/*
 * Two result pages that close the travel notice steps, alike but for their texts and the event
 * they send. The flow decides what follows: after a saved notice, cancel ends it, while after a
 * deletion, next leads back to the list. Swapping the two events would leave both buttons without
 * effect.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';

import { eventSender } from '#shared/page/event-sender';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

@Component({
  selector: 'app-travel-notice-success-init-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `<app-generic-result-page
    title="private.travelNotice.initSuccessTitle"
    desc="private.travelNotice.initSuccessSubTitle"
    (done)="send('cancel')"
  />`,
})
export class TravelNoticeInitSuccessViewComponent {
  protected readonly send = eventSender();
}

@Component({
  selector: 'app-travel-notice-success-delete-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `<app-generic-result-page
    title="private.travelNotice.deleteSuccessTitle"
    desc="private.travelNotice.deleteSuccessSubTitle"
    (done)="send('next')"
  />`,
})
export class TravelNoticeDeleteSuccessViewComponent {
  protected readonly send = eventSender();
}
