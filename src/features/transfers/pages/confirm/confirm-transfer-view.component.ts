/*
 * Wraps the shared confirmation for a one-off transfer. It picks the lead from the speed and the
 * kind of beneficiary, and takes the button's text and sum from payButton. Both are worked out
 * once, when the view is created.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { MoneyPipe } from '#shared/wording/wording.pipes';

import { TransfersFacade } from '../../transfers.facade';
import { ConfirmBaseComponent } from './confirm-base.component';
import { payButton } from './pay-button';

/** The confirmation of a transfer, which says when the money arrives. */
@Component({
  selector: 'app-confirm-transfer-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ConfirmBaseComponent, MoneyPipe, TranslatePipe],
  template: `<app-confirm-base
    [lead]="lead"
    [nextText]="button.text | translate: { amount: button.amount | money }"
  />`,
})
export class ConfirmTransferViewComponent {
  private readonly facade = inject(TransfersFacade);

  protected readonly lead = leadOf(this.facade);
  protected readonly button = payButton(this.facade.draft, this.facade.record);
}

function leadOf({ draft, isInstant }: TransfersFacade): string {
  // Checked first, so an instant transfer gets this lead whatever the type of its beneficiary.
  // With no beneficiary the general subtitle applies.
  if (isInstant) return 'private.transfers.confirm.transfer.instant';
  return draft.selectedBeneficiary()?.type === 'INTERNATIONAL'
    ? 'private.transfers.confirm.transfer.international'
    : 'private.transfers.confirm.transfer.subTitle';
}
