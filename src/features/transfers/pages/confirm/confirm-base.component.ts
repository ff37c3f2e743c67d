/*
 * Lists the facts of the pending transfer and confirms it when the customer presses the button.
 * The wrapping view supplies the lead and the button text, while the rows and the confirmation
 * come from the shared facade, so one-off transfers and standing orders take the same path.
 */
import { ChangeDetectionStrategy, Component, inject, input } from '@angular/core';

import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { ReviewFactsComponent } from '#shared/payments/review-facts.component';
import { Wording } from '#shared/wording/wording';

import { confirmationRows } from '../../transfer-rows';
import { TransfersFacade } from '../../transfers.facade';
import { privateTransfers } from '../../transfers.flow-names';

/** Who gets how much, from where and at what cost: the last look at a transfer or a standing order. */
@Component({
  selector: 'app-confirm-base',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PageComponent, ReviewFactsComponent],
  template: `
    <app-page
      isBinding
      heading="private.transfers.confirm.common.title"
      nextId="confirm"
      [lead]="lead()"
      [nextText]="nextText()"
      (next)="performTransaction.run()"
    >
      <app-review-facts [rows]="rows" />
    </app-page>
  `,
})
export class ConfirmBaseComponent {
  private readonly facade = inject(TransfersFacade);

  readonly lead = input.required<string>();
  readonly nextText = input.required<string>();

  /**
   * Built once with the component. Wording is injected right here because inject works only while
   * the component is being constructed.
   */
  protected readonly rows = confirmationRows(this.facade, inject(Wording));
  /**
   * Only a settled success reaches the success step; giving up, failing and an unknown outcome
   * share one page, which tells them apart by the failure.
   */
  protected readonly performTransaction = pageAction(() => this.facade.confirmTransfer(), {
    flow: privateTransfers,
    next: 'transferSuccess',
    cancelled: 'transferFailed',
    failed: 'transferFailed',
    unsettled: 'transferFailed',
  });
}
