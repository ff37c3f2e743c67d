import { ChangeDetectionStrategy, Component, computed, input, output } from '@angular/core';

import { FlowEvents } from '#core/flows/flow-events';
import { errorBody } from '#core/http/response';
import { isUnsettled } from '#core/records/transaction-failure';
import { escapeMarkup } from '#core/ui/markup';
import { eventSender } from '#shared/page/event-sender';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

import { privateTransfers } from '../../transfers.flow-names';

/**
 * A transfer or a donation has not succeeded. Where it may have gone through, the page says just that, and Try again
 * reports `settle`. Otherwise it leads back to the details, a step of both flows. Done sends "success".
 */
@Component({
  selector: 'app-payment-failure',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  host: { '[attr.title]': 'null' },
  template: `
    <app-generic-result-page
      [iconType]="isUnsettled() ? 'pending' : 'failure'"
      [title]="isUnsettled() ? 'private.transfers.unsettled.title' : title()"
      [desc]="reason()"
      [actionText]="retryText()"
      actionHelps
      actionTest="try-again"
      (action)="isUnsettled() ? settle.emit() : send('detailsPage')"
      (done)="send(doneEvent)"
    />
  `,
})
export class PaymentFailureComponent {
  protected readonly send = eventSender(privateTransfers);

  readonly title = input.required<string>();
  /** None when the customer gave the code up. */
  readonly failure = input<unknown>();
  readonly retryText = input.required<string>();
  readonly settle = output();

  protected readonly doneEvent = FlowEvents.Success;
  protected readonly isUnsettled = computed(() => isUnsettled(this.failure()));
  protected readonly reason = computed(() =>
    this.failure()
      ? escapeMarkup(errorBody(this.failure()).message || 'common.error_message.failed_transaction')
      : undefined,
  );
}
