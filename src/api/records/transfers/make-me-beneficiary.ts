import { record, transaction } from '#core/records/record';

import { Account } from '../accounts/account';
import { Currency } from '../common/amount';
import { Beneficiary } from './beneficiary';

export class MakeMeBeneficiary extends /* @__PURE__ */ transaction({
  orlaBeneficiaryCurrentAccount: 'string',
  ownAccount: Account,
}) {}

export class MakeMeBeneficiaryPetition extends /* @__PURE__ */ record({
  beneficiaryAccountNumber: 'string',
  index: 'number',
  ownAccount: 'string',
  requestDate: 'string',
  status: 'string',
}) {}

export class MakeMeBeneficiaryApproval extends /* @__PURE__ */ record({
  beneficiary: Beneficiary,
  currency: Currency,
  processInstanceId: 'string',
}) {}

export class MakeMeBeneficiaryApprovalTransaction extends /* @__PURE__ */ transaction({
  makeMeBeneficiaryApproval: MakeMeBeneficiaryApproval,
}) {}
