import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { Amount } from '#api/records/common/amount';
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
    [nextText]="button.text | translate: { amount: button.amount | money }"
  />`,
})
export class ConfirmTransferViewComponent {
  private readonly facade = inject(TransfersFacade);

  protected readonly lead = leadOf(this.facade);
  protected readonly button = buttonOf(this.facade);
}

/** The button names what leaves the account, with the fee and in the account's currency, or no sum at all. */
function buttonOf({ draft, record }: TransfersFacade): { text: string; amount?: Amount } {
  const sent = draft.paymentAmount();
  // A transfer between own accounts is free, and has no record yet.
  const amount = draft.isOwnTransfer ? sent : record?.totalAmount;
  if (!amount || amount.currency !== draft.payer.account()?.balance?.currency)
    return { text: 'common.buttons.confirm' };
  const isAllSent = amount.value === sent?.value && amount.currency === sent?.currency;
  return {
    text: isAllSent ? 'private.transfers.confirm.transfer.send' : 'private.transfers.confirm.transfer.pay',
    amount,
  };
}

function leadOf({ draft, isInstant }: TransfersFacade): string {
  if (isInstant) return 'private.transfers.confirm.transfer.instant';
  return draft.selectedBeneficiary()?.type === 'INTERNATIONAL'
    ? 'private.transfers.confirm.transfer.international'
    : 'private.transfers.confirm.transfer.subTitle';
}
