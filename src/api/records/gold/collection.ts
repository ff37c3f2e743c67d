import { record, transaction } from '#core/records/record';

import { Amount } from '../common/amount';

export class FeeType extends /* @__PURE__ */ record({
  fee: Amount,
  feeWithoutVAT: Amount,
  taxRate: 'string',
  vat: Amount,
}) {}

export class GoldBranch extends /* @__PURE__ */ record({
  address: 'string',
  addressArabic: 'string',
  addressEnglish: 'string',
  branchId: 'string',
  branchName: 'string',
  branchNameArabic: 'string',
  branchNameEnglish: 'string',
  city: 'string',
  cityArabic: 'string',
  cityEnglish: 'string',
  latitude: 'number',
  longitude: 'number',
  regionArabic: 'string',
  regionEnglish: 'string',
  url: 'string',
}) {}

export class CollectingGoldTransaction extends /* @__PURE__ */ transaction({
  accountId: 'number',
  branchId: 'number',
  deliveryDate: 'string',
  deliveryExpiryDate: 'string',
  fee: FeeType,
  feeWithoutVatFormatted: 'string',
  goldBranches: [GoldBranch],
  referenceNumber: 'string',
  taxRate: 'string',
  varString: 'string',
  vat: Amount,
  vatFormatted: 'string',
  weight: Amount,
}) {}
