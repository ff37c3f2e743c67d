import { constants } from '#core/records/constants';
import { openRecord, record, transaction } from '#core/records/record';

import { Amount } from '../common/amount';
import { TermsConditionsVersionId } from '../common/terms';
import { Account } from './account';

/** A line of `AccountNewStatement`. The account screens use the `AccountTransaction` of account-transactions. */
export class StatementTransaction extends /* @__PURE__ */ record({
  amount: Amount,
  balance: Amount,
  creditBal: Amount,
  debitBal: Amount,
  hasComplaints: 'boolean',
  id: 'number',
  journalId: 'string',
  postingDate: 'string',
  processingDate: 'string',
  promoCode: 'string',
  time: 'string',
  transactionCode: 'string',
  transactionDescription: 'string',
  txnsType: 'string',
  uti: 'string',
}) {}

export class AccountStatementFooter extends /* @__PURE__ */ record({
  moreTxnsFlag: 'number',
  numberOfTxns: 'number',
  totalCred: 'string',
  totalCredAmt: 'number',
  totalDeb: 'string',
  totalDebAmt: 'number',
}) {}

export class AccountStatementHeader extends /* @__PURE__ */ record({
  acctNum: 'string',
  branchCode: 'string',
  branchName: 'string',
  currBalance: 'number',
  currency: 'string',
  currencyCode: 'string',
  currencyDescription: 'string',
  custAddr1: 'string',
  custAddr2: 'string',
  custAddr3: 'string',
  custAddr4: 'string',
  custName: 'string',
  custNum: 'string',
  fromDate: 'string',
  fromHijriDate: 'string',
  holdBalance: 'number',
  ibanNumber: 'string',
  postCode: 'string',
  prodType: 'string',
  title: 'string',
  toDate: 'string',
  toHijriDate: 'string',
}) {}

export class StatementPaging extends /* @__PURE__ */ record({
  endBal: 'number',
  lastRecNo: 'string',
  moreTrxnFlag: 'boolean',
  prevNextInd: 'string',
  startRecNo: 'string',
  strtBal: 'number',
}) {}

export class AccountNewStatement extends /* @__PURE__ */ record({
  data: [StatementTransaction],
  footer: AccountStatementFooter,
  header: AccountStatementHeader,
  pagingParams: StatementPaging,
}) {}

export class AccountEStatements extends /* @__PURE__ */ record({
  cacheIndex: 'number',
  fromDate: 'string',
  monthDesc: 'string',
  statementDate: 'string',
  statementId: 'string',
  toDate: 'string',
}) {}

export class EStatementStamp extends /* @__PURE__ */ transaction({
  accountFrom: Account,
  accountIndex: 'number',
  bban: 'string',
  iban: 'string',
  termsId: TermsConditionsVersionId,
  typeLetter: 'string',
}) {}

export const EStatementStampEnums = {
  TypeLetter: /* @__PURE__ */ constants('IBAN', 'BALANCE'),
};

export class DocumentsForAccountNumberRest extends /* @__PURE__ */ record({
  accountNo: 'string',
  archiveDate: 'string',
  cifNumber: 'string',
  documentClassId: 'string',
  documentClassName: 'string',
  documentName: 'string',
  documentNameDisplay: 'string',
  id: 'number',
  index: 'number',
  libraryId: 'string',
  objectId: 'string',
  pageCount: 'string',
  version: 'number',
}) {}

export class StatementSettings extends /* @__PURE__ */ openRecord({}) {}
