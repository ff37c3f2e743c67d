import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { MoneyPipe } from '#shared/wording/wording.pipes';

import { TransfersFacade } from '../../transfers.facade';
import { ConfirmBaseComponent } from './confirm-base.component';

/** The confirmation of a transfer, which says when the money arrives. */
@Component({
  selector: 'app-confirm-transfer-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ConfirmBaseComponent, MoneyPipe, TranslatePipe],
  template: `<app-confirm-base
    [lead]="lead"
    [nextText]="'private.transfers.confirm.transfer.send' | translate: { amount: amount() | money }"
  />`,
})
export class ConfirmTransferViewComponent {
  private readonly facade = inject(TransfersFacade);

  protected readonly lead = leadOf(this.facade);
  protected readonly amount = this.facade.draft.paymentAmount;
}

function leadOf({ draft, isInstant }: TransfersFacade): string {
  if (isInstant) return 'private.transfers.confirm.transfer.instant';
  return draft.selectedBeneficiary()?.type === 'INTERNATIONAL'
    ? 'private.transfers.confirm.transfer.international'
    : 'private.transfers.confirm.transfer.subTitle';
}
