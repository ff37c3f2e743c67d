import { record } from '#core/records/record';

import { Amount, Currency } from '../common/amount';
import { AccountOperationsFlags, AccountType, LeaseInstallmentTotals, PortfolioCashAccount } from './account';

export class AccountDetail extends /* @__PURE__ */ record({
  accountCreatedDate: 'string',
  allowtransaction: 'boolean',
  alreadyPaidAmount: Amount,
  autoLeaseInstallments: [LeaseInstallmentTotals],
  balance: Amount,
  balanceSAR: Amount,
  balanceShares: Amount,
  balanceUsd: Amount,
  branchLocation: 'string',
  branchName: 'string',
  capitalizedInterestRemainingToBePaid: 'string',
  carBrand: 'string',
  carModel: 'string',
  carModelYear: 'string',
  cashAccounts: [PortfolioCashAccount],
  creditReturnDate: 'string',
  currency: Currency,
  earlySettlementReason: 'string',
  formatedIban: 'string',
  heldFunds: Amount,
  hidden: 'boolean',
  hideBalance: 'boolean',
  iban: 'string',
  id: 'number',
  installmentArrears: 'number',
  linkedAccountId: 'number',
  linkedAccountNumber: 'string',
  locked: 'boolean',
  maxBalance: Amount,
  minBalance: Amount,
  nickName: 'string',
  number: 'string',
  numberOfDrivers: 'number',
  operations: AccountOperationsFlags,
  overdraft: Amount,
  overdraftLimits: Amount,
  owner: 'string',
  portfolioNumber: 'string',
  primary: 'boolean',
  profitRate: 'number',
  remainingAmount: Amount,
  remainingPrincipalToBePaid: 'string',
  returnsAccrued: Amount,
  status: 'string',
  statusDescription: 'string',
  theoreticalInterestCalculated: 'string',
  theoreticalPrincipalBalance: 'string',
  type: AccountType,
}) {}

export class BalanceVisibility extends /* @__PURE__ */ record({
  hidden: 'boolean',
}) {}

export class AccountNicknameUpdate extends /* @__PURE__ */ record({
  accountNumber: 'string',
  accountType: 'string',
  hidden: 'boolean',
  id: 'number',
  newNickname: 'string',
}) {}

export class AccountStateLabel extends /* @__PURE__ */ record({
  labelAr: 'string',
  labelEn: 'string',
  state: 'string',
}) {}
