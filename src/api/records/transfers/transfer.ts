import { constants } from '#core/records/constants';
import { record, transaction } from '#core/records/record';

import { Account } from '../accounts/account';
import { Amount } from '../common/amount';
import { TermsConditionsVersionId } from '../common/terms';
import { Beneficiary } from './beneficiary';
import { CrossCurrencyDeal } from './exchange-rates';
import { TransferFee } from './fees';

export class TransferOutput extends /* @__PURE__ */ record({
  accountNumber: 'string',
  beneficiaryName: 'string',
  fromAccount: 'string',
  fromBalance: 'number',
  journalId: 'string',
  status: 'string',
  toAccount: 'string',
  toBalance: 'number',
  uti: 'string',
  valueDate: 'string',
}) {}

export class OwnTransfer extends /* @__PURE__ */ transaction({
  accountFrom: Account,
  accountTo: Account,
  amount: Amount,
  crossCurrencyDeal: CrossCurrencyDeal,
  fee: TransferFee,
  journalId: 'string',
  narration: 'string',
  output: TransferOutput,
  totalAmount: Amount,
  vatAmount: Amount,
}) {}

export class LocalTransferTypeRest extends /* @__PURE__ */ record({
  ipsEnabled: 'boolean',
  proxyEnabled: 'boolean',
  fleetEnabled: 'boolean',
}) {}

export class IpsAvailabilityRequest extends /* @__PURE__ */ record({
  accountFrom: Account,
  accountTo: Account,
  amount: Amount,
  bankId: 'string',
  bankName: 'string',
  beneficiary: Beneficiary,
}) {}

export class Transfer extends /* @__PURE__ */ transaction({
  accountFrom: Account,
  amlCategory: 'string',
  amlPurpose: 'string',
  amlRelationShip: 'string',
  amlSecondLevelPurpose: 'string',
  amount: Amount,
  autoCallback: 'boolean',
  beneficiary: Beneficiary,
  crossCurrencyDeal: CrossCurrencyDeal,
  fee: 'string',
  feeAmount: Amount,
  feeChargeTo: 'string',
  feeWithoutVAT: Amount,
  fullNameBancsBeneficiary: 'string',
  fullNameP2PBeneficiary: 'string',
  highRiskInd: 'string',
  instruction1: 'string',
  instruction2: 'string',
  journalId: 'string',
  phoneBeneficiary: 'string',
  purposeDescription: 'string',
  purposeReason: 'string',
  reasonType: 'string',
  termsId: TermsConditionsVersionId,
  totalAmount: Amount,
  valueDate: 'string',
  vatAmount: Amount,
}) {}

export const TransferEnums = {
  FeeChargeTo: /* @__PURE__ */ constants('SENDER'),
};
