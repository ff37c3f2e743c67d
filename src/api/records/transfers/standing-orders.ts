import { constants } from '#core/records/constants';
import { openRecord, record, transaction } from '#core/records/record';

import { Account } from '../accounts/account';
import { Amount } from '../common/amount';
import { Beneficiary } from './beneficiary';
import { DonationBeneficiary } from './donations';
import { AmlPurposeDescription } from './purposes';

export class StandingOrderOutput extends /* @__PURE__ */ openRecord({}) {}

export class OwnStandingOrder extends /* @__PURE__ */ transaction({
  accountFrom: Account,
  accountTo: Account,
  amlCategory: 'string',
  amlPurpose: 'string',
  amlPurposesDesc: AmlPurposeDescription,
  amlRelationShip: 'string',
  amlSecondLevelPurpose: 'string',
  amount: Amount,
  endDate: 'string',
  feeAmount: Amount,
  feeWithoutVAT: Amount,
  frequencyDescription: 'string',
  frequencyTransfer: 'string',
  highRiskInd: 'string',
  journalId: 'string',
  output: StandingOrderOutput,
  purposeDescription: 'string',
  purposeReason: 'string',
  startDate: 'string',
  totalAmount: Amount,
  vatAmount: Amount,
}) {}

export class StandingOrders extends /* @__PURE__ */ record({
  amount: Amount,
  calendar: 'string',
  endDate: 'string',
  frequency: 'string',
  frequencyCode: 'string',
  frequencyDescription: 'string',
  fromAccount: Account,
  id: 'number',
  paymentMethod: 'string',
  paymentPurpose: 'string',
  priorityCode: 'string',
  recordForFNSUse: 'string',
  referenceNumber: 'string',
  soType: 'string',
  standingOrderReferenceNumber: 'string',
  startDate: 'string',
  status: 'string',
  templateId: 'string',
  toAccount: Account,
}) {}

export class StandingOrdersCancel extends /* @__PURE__ */ transaction({
  accountIndex: 'number',
  isTundraInactive: 'boolean',
  referenceNumber: 'string',
  standingOrder: StandingOrders,
  standingOrdersIndex: 'number',
}) {}

export class StandingOrdersByStatus extends /* @__PURE__ */ record({
  active: [StandingOrders],
  inactive: [StandingOrders],
  tundraInactive: [StandingOrders],
}) {}

export class SimpleStandingOrder extends /* @__PURE__ */ record({
  accountFromId: 'number',
  accountTo: 'number',
  amount: Amount,
  endDate: 'string',
  feeAmount: Amount,
  feeWithoutVAT: Amount,
  frequencyTransfer: 'string',
  purposeReason: 'string',
  startDate: 'string',
  vat: Amount,
}) {}

export class StandingOrder extends /* @__PURE__ */ transaction({
  accountFrom: Account,
  amlCategory: 'string',
  amlPurpose: 'string',
  amlPurposesDesc: AmlPurposeDescription,
  amlRelationShip: 'string',
  amlSecondLevelPurpose: 'string',
  amount: Amount,
  beneficiary: Beneficiary,
  endDate: 'string',
  feeAmount: Amount,
  feeWithoutVAT: Amount,
  frequencyDescription: 'string',
  frequencyTransfer: 'string',
  highRiskInd: 'string',
  journalId: 'string',
  output: StandingOrderOutput,
  purposeDescription: 'string',
  purposeReason: 'string',
  startDate: 'string',
  totalAmount: Amount,
  vatAmount: Amount,
}) {}

export const StandingOrderEnums = {
  FrequencyTransfer: /* @__PURE__ */ constants('D', 'W', 'M'),
};

export class StandingOrderFee extends /* @__PURE__ */ openRecord({
  feeWithoutVAT: Amount,
  vatAmount: Amount,
}) {}

export class StandingOrdersFrequency extends /* @__PURE__ */ openRecord({
  text: 'string',
  value: 'any',
}) {}

export class StandingOrdersPaymentHistory extends /* @__PURE__ */ openRecord({}) {}

export class LocalStandingOrder extends /* @__PURE__ */ transaction({
  accountFrom: Account,
  amlCategory: 'string',
  amlPurpose: 'string',
  amlPurposesDesc: AmlPurposeDescription,
  amlRelationShip: 'string',
  amlSecondLevelPurpose: 'string',
  amount: Amount,
  beneficiary: Beneficiary,
  endDate: 'string',
  feeAmount: Amount,
  feeWithoutVAT: Amount,
  frequencyDescription: 'string',
  frequencyTransfer: 'string',
  highRiskInd: 'string',
  journalId: 'string',
  narration: 'string',
  output: StandingOrderOutput,
  purposeDescription: 'string',
  purposeReason: 'string',
  startDate: 'string',
  totalAmount: Amount,
  vatAmount: Amount,
}) {}

export class IntlStandingOrder extends /* @__PURE__ */ transaction({
  accountFrom: Account,
  amlCategory: 'string',
  amlPurpose: 'string',
  amlPurposesDesc: AmlPurposeDescription,
  amlRelationShip: 'string',
  amlSecondLevelPurpose: 'string',
  amount: Amount,
  beneficiary: Beneficiary,
  endDate: 'string',
  feeAmount: Amount,
  feeWithoutVAT: Amount,
  frequencyDescription: 'string',
  frequencyTransfer: 'string',
  highRiskInd: 'string',
  journalId: 'string',
  narration: 'string',
  output: StandingOrderOutput,
  purposeDescription: 'string',
  purposeReason: 'string',
  soFees: 'string',
  startDate: 'string',
  totalAmount: Amount,
  totalAmountSAR: Amount,
  vatAmount: Amount,
}) {}

export class DonationStandingOrder extends /* @__PURE__ */ transaction({
  accountFrom: Account,
  amlCategory: 'string',
  amlPurpose: 'string',
  amlPurposesDesc: AmlPurposeDescription,
  amlRelationShip: 'string',
  amlSecondLevelPurpose: 'string',
  amount: Amount,
  donationBeneficiary: DonationBeneficiary,
  endDate: 'string',
  frequencyTransfer: 'string',
  frequencyTransferDescription: 'string',
  highRiskInd: 'string',
  journalId: 'string',
  output: StandingOrderOutput,
  purposeDescription: 'string',
  purposeReason: 'string',
  startDate: 'string',
}) {}
