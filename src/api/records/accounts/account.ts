import { constants } from '#core/records/constants';
import { openRecord, record } from '#core/records/record';

import { Amount, Currency } from '../common/amount';

export class AccountType extends /* @__PURE__ */ openRecord({
  category: 'string',
}) {}

export const AccountTypeEnums = {
  Category: /* @__PURE__ */ constants('CURRENT_ACCOUNT', 'GOLD_ACCOUNT'),
};

export class AccountOperationsFlags extends /* @__PURE__ */ record({
  accountDetailsPrepaidAvailable: 'boolean',
  autoLeasingPaymentAvailable: 'boolean',
  chequeBookAvailable: 'boolean',
  emergencyCashAvailable: 'boolean',
  fleetPayPaymentAvailable: 'boolean',
  foundInSadadAvailable: 'boolean',
  foundOutSadadAvailable: 'boolean',
  fruviaProgramAvailable: 'boolean',
  govermmentPaymentsAvailable: 'boolean',
  ipoAvailable: 'boolean',
  makeMeBeneficiaryAvailable: 'boolean',
  mobileRechargeAvailable: 'boolean',
  sadadOnePaymentAvailable: 'boolean',
  sadadPaymentAvailable: 'boolean',
  transferCapitalAvailable: 'boolean',
  transferDonationAvailable: 'boolean',
  transferFleetAvailable: 'boolean',
  transferIntlAvailable: 'boolean',
  transferLocalAvailable: 'boolean',
  transferOrlaAvailable: 'boolean',
  transferOwnAvailable: 'boolean',
  transfersDefaultAccountsAvailable: 'boolean',
}) {}

export class PortfolioCashAccount extends /* @__PURE__ */ record({
  balance: Amount,
  id: 'number',
  nickName: 'string',
  number: 'string',
  status: 'string',
  statusDescription: 'string',
}) {}

export class LeaseInstallmentTotals extends /* @__PURE__ */ record({
  accountId: 'string',
  totalInstallment1: 'string',
  totalInstallment10: 'string',
  totalInstallment11: 'string',
  totalInstallment12: 'string',
  totalInstallment13: 'string',
  totalInstallment14: 'string',
  totalInstallment15: 'string',
  totalInstallment2: 'string',
  totalInstallment3: 'string',
  totalInstallment4: 'string',
  totalInstallment5: 'string',
  totalInstallment6: 'string',
  totalInstallment7: 'string',
  totalInstallment8: 'string',
  totalInstallment9: 'string',
}) {}

export class Account extends /* @__PURE__ */ record({
  allowtransaction: 'boolean',
  alreadyPaidAmount: Amount,
  autoLeaseInstallments: [LeaseInstallmentTotals],
  balance: Amount,
  balanceShares: Amount,
  balanceUsd: Amount,
  branchLocation: 'string',
  branchName: 'string',
  capitalizedInterestRemainingToBePaid: 'string',
  carBrand: 'string',
  carModel: 'string',
  carModelYear: 'string',
  cashAccounts: [PortfolioCashAccount],
  currency: Currency,
  earlySettlementReason: 'string',
  formatedIban: 'string',
  hidden: 'boolean',
  hideBalance: 'boolean',
  iban: 'string',
  id: 'number',
  installmentArrears: 'number',
  linkedAccountId: 'number',
  linkedAccountNumber: 'string',
  locked: 'boolean',
  nickName: 'string',
  number: 'string',
  numberOfDrivers: 'number',
  operations: AccountOperationsFlags,
  overdraft: Amount,
  portfolioNumber: 'string',
  primary: 'boolean',
  remainingAmount: Amount,
  remainingPrincipalToBePaid: 'string',
  status: 'string',
  statusDescription: 'string',
  theoreticalInterestCalculated: 'string',
  theoreticalPrincipalBalance: 'string',
  type: AccountType,
}) {}

export const AccountEnums = {
  Status: /* @__PURE__ */ constants('ACTIVE', 'TUNDRA_INACTIVE'),
};
