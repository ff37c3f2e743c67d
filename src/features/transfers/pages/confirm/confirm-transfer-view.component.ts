import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { TransfersFacade } from '../../transfers.facade';
import { ConfirmBaseComponent } from './confirm-base.component';

/** The confirmation of a transfer, which says when the money arrives. */
@Component({
  selector: 'app-confirm-transfer-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ConfirmBaseComponent],
  template: '<app-confirm-base [lead]="lead" />',
})
export class ConfirmTransferViewComponent {
  protected readonly lead = leadOf(inject(TransfersFacade));
}

function leadOf({ draft, isInstant }: TransfersFacade): string {
  if (isInstant) return 'private.transfers.confirm.transfer.instant';
  return draft.selectedBeneficiary()?.type === 'INTERNATIONAL'
    ? 'private.transfers.confirm.transfer.international'
    : 'private.transfers.confirm.transfer.subTitle';
}
