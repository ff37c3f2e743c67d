import { inject } from '@angular/core';

import { type DetailRow } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { accountRow, scheduleRows } from '../transfer-rows';
import { DonationDraft } from './charity.facade';

/** A donation in the same words before and after. */
export function donationRows(draft: DonationDraft, wording = inject(Wording)): DetailRow[] {
  const [account, charity] = [draft.payer.account(), draft.selectedDonationBeneficiary];
  return [
    accountRow('from', 'private.charity.charityReceipt.from', account?.nickName, account?.number),
    accountRow('to', 'private.charity.charityReceipt.to', charity?.charityName, charity?.accountNumber),
    { id: 'purpose', label: 'private.charity.charityReceipt.purpose', value: draft.choices.purpose?.description },
    ...scheduleRows(draft.schedule(), wording),
    { id: 'amount', label: 'private.charity.charityReceipt.charityAmount', value: draft.selectedAmount },
  ];
}
