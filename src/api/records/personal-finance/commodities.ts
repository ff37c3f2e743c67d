/*
 * Describes a commodity to be sold and the transaction that carries it; the description stands
 * first because the transaction's field list uses the class itself as a value while the module
 * loads.
 */
import { record, transaction } from '#core/records/record';

export class SellingCommodityDescription extends /* @__PURE__ */ record({
  accountNumber: 'string',
  cif: 'string',
  commodityCode: 'string',
  commodityDescription: 'string',
  commodityName: 'string',
  commodityUnits: 'string',
  commodityValue: 'number',
  cutOffTime: 'string',
  outstandingAmount: 'number',
  resellIndicator: 'string',
  salaryAccountNumber: 'string',
  sequenceNumber: 'string',
  status: 'string',
  topupFlag: 'string',
}) {}

export class SellingCommodityTransaction extends /* @__PURE__ */ transaction({
  action: 'string',
  journalId: 'string',
  sellingCommodityDescription: SellingCommodityDescription,
}) {}
