import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { pageAction } from '#shared/page/page-action';

import { TransfersFacade } from '../../transfers.facade';
import { privateTransfers } from '../../transfers.flow-names';
import { PaymentFailureComponent } from './payment-failure.component';

/** Why nothing was sent, or that nobody knows yet. */
@Component({
  selector: 'app-transfer-failed-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PaymentFailureComponent],
  template: `
    <app-payment-failure
      retryText="private.transfers.transferFailed.tryAgain"
      [title]="title"
      [failure]="failure()"
      (settle)="settle.run()"
    />
  `,
})
export class TransferFailedViewComponent {
  private readonly facade = inject(TransfersFacade);

  protected readonly title = this.facade.draft.schedule()
    ? 'private.transfers.scheduleTransferFailed.title'
    : 'private.transfers.transferFailed.title';
  protected readonly failure = this.facade.failure;
  /** A failure shows on the page; a notice says when the bank still doesn't answer. */
  protected readonly settle = pageAction(() => this.facade.confirmTransfer(), {
    flow: privateTransfers,
    next: 'transferSuccess',
    failed: () => undefined,
  });
}
