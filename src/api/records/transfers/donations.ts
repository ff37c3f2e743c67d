import { openRecord, record, transaction } from '#core/records/record';

import { Account } from '../accounts/account';
import { Amount } from '../common/amount';
import { CrossCurrencyDeal } from './exchange-rates';
import { TransferFee } from './fees';

export class DonationPurpose extends /* @__PURE__ */ openRecord({
  code: 'any',
  description: 'string',
}) {}

export class DonationBeneficiary extends /* @__PURE__ */ record({
  accountNumber: 'string',
  charityName: 'string',
  id: 'number',
  purpose: DonationPurpose,
  purposes: [DonationPurpose],
}) {}

export class DonationsTransfer extends /* @__PURE__ */ transaction({
  accountFrom: Account,
  amount: Amount,
  crossCurrencyDeal: CrossCurrencyDeal,
  donationBeneficiary: DonationBeneficiary,
  fee: TransferFee,
  journalId: 'string',
  narration: 'string',
  purpose: 'string',
  purposeDescription: 'string',
}) {}
