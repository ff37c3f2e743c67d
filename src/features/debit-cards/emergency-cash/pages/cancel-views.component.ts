/*
 * Shows how a cancellation ended, with one page for success and one for failure. Both send the
 * same event when done, and the flow ends on it.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { eventSender } from '#shared/page/event-sender';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

@Component({
  selector: 'app-cancel-withdrawal-success-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `<app-generic-result-page
    title="private.emergencyCash.successPage.title"
    desc="private.emergencyCash.successPage.subtitle"
    (done)="send('success')"
  />`,
})
export class CancelWithdrawalSuccessViewComponent {
  protected readonly send = eventSender();
}

/**
 * The event is 'success' although the cancellation failed: it says only that the customer has
 * finished with the page.
 */
@Component({
  selector: 'app-cancel-withdrawal-fail-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `<app-generic-result-page
    iconType="failure"
    title="private.emergencyCash.failPage.title"
    [desc]="message ? 'private.emergencyCash.failPage.subtitle' : 'common.error_message.try_again'"
    [params]="{ message }"
    (done)="send('success')"
  />`,
})
export class CancelWithdrawalFailedViewComponent {
  protected readonly send = eventSender();
  /**
   * Comes from the data the flow passed along with the step. Without a message the page shows the
   * general request to try again.
   */
  protected readonly message = inject(ActiveFlow).getData<string>('message') ?? '';
}
