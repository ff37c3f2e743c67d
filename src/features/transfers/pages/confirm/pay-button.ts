import type { Amount } from '#api/records/common/amount';

import type { TransferDraft } from '../../transfer-draft';
import type { TransferRecord } from '../../transfers.facade';

export interface PayButton {
  readonly text: string;
  readonly amount?: Amount;
}

/**
 * The button names what leaves the account, with the fee and in the account's currency, or no sum at all. A one-off
 * transfer between own accounts is free and has no record yet, so there it names what is sent.
 */
export function payButton(draft: TransferDraft, record?: TransferRecord): PayButton {
  const sent = draft.paymentAmount();
  if (draft.isOwnTransfer && sent) return { text: 'private.transfers.confirm.transfer.send', amount: sent };
  const amount = record?.totalAmount;
  if (!amount || amount.currency !== draft.payer.account()?.balance?.currency)
    return { text: 'private.transfers.send' };
  const isAllSent = amount.value === sent?.value && amount.currency === sent?.currency;
  return {
    text: isAllSent ? 'private.transfers.confirm.transfer.send' : 'private.transfers.confirm.transfer.pay',
    amount,
  };
}
