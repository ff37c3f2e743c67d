import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { confirmationRows } from '../../transfer-rows';
import { TransfersFacade } from '../../transfers.facade';
import { privateTransfers } from '../../transfers.flow-names';

const { steps } = privateTransfers;

/** Who gets how much, from where and at what cost: the last look at a transfer or a standing order. */
@Component({
  selector: 'app-confirm-transfer-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, PageComponent],
  template: `
    <app-page
      heading="private.transfers.confirm.common.title"
      nextText="common.buttons.confirm"
      nextId="confirm"
      [lead]="lead"
      (next)="confirm.run()"
    >
      <app-detail-rows [rows]="rows" />
    </app-page>
  `,
})
export class ConfirmTransferViewComponent {
  private readonly facade = inject(TransfersFacade);

  protected readonly lead = leadOf(this.facade);
  protected readonly rows = confirmationRows(this.facade);
  protected readonly confirm = pageAction(() => this.facade.confirmTransfer(), {
    next: steps.transferSuccess,
    cancelled: steps.transferFailed,
    failed: steps.transferFailed,
    unsettled: steps.transferFailed,
  });
}

function leadOf({ draft, isInstant }: TransfersFacade): string {
  if (draft.schedule()) return 'private.transfers.confirm.schedule.subTitle';
  if (isInstant) return 'private.transfers.confirm.transfer.instant';
  const isInternational = draft.selectedBeneficiary()?.type === 'INTERNATIONAL';
  return isInternational
    ? 'private.transfers.confirm.transfer.international'
    : 'private.transfers.confirm.transfer.subTitle';
}
