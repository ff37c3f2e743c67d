import { inject } from '@angular/core';

import { accountRow as rowOfAccount } from '#shared/accounts/account-row';
import { type DetailRow } from '#shared/rows/detail-rows.component';
import { type Schedule } from '#shared/schedule/schedule';
import { writeBankDay } from '#shared/wording/bank-day';
import { Wording } from '#shared/wording/wording';

import { nameOf, numberOf } from './beneficiary-facts';
import { totalOf } from './transfer-fees';
import { TransfersFacade } from './transfers.facade';

/** The first and the last day of a standing order. The repetition names the second row: "Every month until". */
export function scheduleRows(schedule: Schedule | undefined, wording: Wording): DetailRow[] {
  if (!schedule) return [];
  const { transferDate, lastTransferDate, frequency, frequencyText = frequency } = schedule;
  return [
    {
      id: 'startDate',
      label: 'private.transfers.confirm.schedule.startDate',
      value: wording.date(writeBankDay(transferDate)),
    },
    {
      id: 'frequencyType',
      label: frequencyText,
      valueKey: 'private.transfers.confirm.schedule.until',
      params: { date: wording.date(writeBankDay(lastTransferDate)) },
    },
  ];
}

export const accountRow = (id: string, label: string, nickName?: string, number?: string): DetailRow => ({
  ...rowOfAccount(label, { nickName, number }),
  id,
});

/**
 * A standing order shows the fee after the customer's discount, a transfer what the bank has worked out; where its
 * record doesn't say, that is the fee that was named before.
 */
function priceOf({ draft, fees, record }: TransfersFacade) {
  const quoted = fees()?.fee;
  const fee = (draft.schedule() && quoted) || (record?.feeAmount ?? quoted);
  const total = draft.schedule() && quoted ? undefined : record?.totalAmount;
  return { fee, total: total ?? totalOf(draft.paymentAmount(), fee) };
}

/** What the customer confirms. The amount is a row of its own only where something else leaves the account. */
export function confirmationRows(
  facade: TransfersFacade,
  wording: Wording,
  beneficiary = facade.draft.selectedBeneficiary(),
): DetailRow[] {
  const { choices, payer, paymentAmount, schedule, takesNotes } = facade.draft;
  const sent = paymentAmount();
  const { fee, total = sent } = priceOf(facade);
  const isAll = total?.value === sent?.value && total?.currency === sent?.currency;
  return [
    {
      ...accountRow(
        'toBeneficiaryName',
        'private.transfers.confirm.common.beneficiaryName',
        nameOf(beneficiary),
        numberOf(beneficiary),
      ),
      isPayee: true,
    },
    accountRow(
      'fromAccount',
      'private.transfers.confirm.common.fromAccount',
      payer.account()?.nickName,
      payer.account()?.number,
    ),
    { id: 'bank', label: 'private.transfers.confirm.common.bank', value: beneficiary?.bankName },
    ...scheduleRows(schedule(), wording),
    { id: 'purpose', label: 'private.transfers.transferDetails.purposeLabel', value: choices.purpose?.description },
    {
      id: 'notes',
      label: 'private.transfers.confirm.common.notes',
      value: takesNotes ? choices.additionalNotes?.trim() : undefined,
    },
    { id: 'paymentAmount', label: 'private.transfers.confirm.common.amount', value: isAll ? undefined : sent },
    { id: 'fee', label: 'private.transfers.confirm.schedule.fee', value: fee },
    { id: 'totalAmount', label: 'private.transfers.confirm.common.totalAmount', value: total, isTotal: true },
  ];
}

/** The little of a receipt that is looked for first. */
export const keyRows = (rows: readonly DetailRow[]): DetailRow[] =>
  rows.filter(({ id = '' }) => ['from', 'reference', 'total'].includes(id));

/** The rows of the receipt for a transfer that has gone out. */
export function receiptRows(facade: TransfersFacade, wording = inject(Wording)): DetailRow[] {
  const { draft, record } = facade;
  const [from, to] = [draft.payer.account(), draft.selectedBeneficiary()];
  const { fee, total } = priceOf(facade);
  return [
    accountRow('from', 'private.transfers.transferReceipt.from', from?.nickName, from?.number),
    accountRow('to', 'private.transfers.transferReceipt.to', nameOf(to), numberOf(to)),
    ...scheduleRows(draft.schedule(), wording),
    { id: 'purpose', label: 'private.transfers.transferReceipt.purpose', value: draft.choices.purpose?.description },
    { id: 'date', label: 'private.transfers.transferReceipt.date', value: wording.dateTime(record?.timestamp) },
    { id: 'reference', label: 'private.transfers.transferReceipt.reference', value: record?.journalId },
    { id: 'amount', label: 'private.transfers.confirm.common.amount', value: draft.paymentAmount() },
    { id: 'fee', label: 'private.transfers.transferReceipt.fee', value: fee },
    { id: 'total', label: 'private.transfers.confirm.common.totalAmount', value: total, isTotal: true },
  ];
}
