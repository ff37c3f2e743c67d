/*
 * Turns a donation draft into the rows that the confirmation page and the receipt show, so both
 * tell it in the same order and words. A charity without a name is called by its account number.
 */
import { inject } from '@angular/core';

import { type DetailRow } from '#shared/rows/detail-rows.component';
import { accountNumber } from '#shared/wording/account-number';
import { Wording } from '#shared/wording/wording';

import { accountRow, scheduleRows } from '../transfer-rows';
import { DonationDraft } from './charity.facade';

/** What a sentence calls a charity. */
export const charityName = ({ selectedDonationBeneficiary: charity }: DonationDraft): string =>
  charity?.charityName || accountNumber(charity?.accountNumber);

/** A donation in the same words before and after, when there is `more` to say. */
export function donationRows(draft: DonationDraft, more: DetailRow[] = [], wording = inject(Wording)): DetailRow[] {
  // Either may be missing, and the rows are then built with undefined values. Unless the caller
  // passes a `wording`, this function must run in an injection context.
  const [account, charity] = [draft.payer.account(), draft.selectedDonationBeneficiary];
  // `more` goes in after the schedule, so the amount stays last as the total.
  return [
    accountRow('from', 'private.charity.charityReceipt.from', account?.nickName, account?.number),
    {
      ...accountRow('to', 'private.charity.charityReceipt.to', charity?.charityName, charity?.accountNumber),
      isPayee: true,
    },
    { id: 'purpose', label: 'private.charity.charityReceipt.purpose', value: draft.choices.purpose?.description },
    ...scheduleRows(draft.schedule(), wording),
    ...more,
    {
      id: 'amount',
      label: 'private.charity.charityReceipt.charityAmount',
      value: draft.selectedAmount,
      isTotal: true,
    },
  ];
}
