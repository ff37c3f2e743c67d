import { record, transaction } from '#core/records/record';

import { Account } from '../accounts/account';
import { Amount } from '../common/amount';
import { TermsConditionsVersionId } from '../common/terms';
import { LoanAccount } from '../personal-finance/loans';

export class RfAssetDetail extends /* @__PURE__ */ record({
  assetStatus: 'string',
  deedTransferDate: 'string',
  folderNumber: 'string',
  newDeedNumber: 'string',
  notaryCity: 'string',
  propertyCity: 'string',
  propertyDistrict: 'string',
  propertyType: 'string',
}) {}

export class LoanAuthDetails extends /* @__PURE__ */ record({
  assetNumber: 'string',
  authorizationType: 'string',
  cif: 'string',
  customerName: 'string',
  idIssueDate: 'string',
  idIssuePlace: 'string',
  idNumber: 'string',
  loanAccountNumber: 'string',
  narrative: 'string',
  settlementAccount: 'string',
}) {}

export class FetchFeeRest extends /* @__PURE__ */ record({
  fee: Amount,
  orlaTaxCode: 'string',
  orlaVatAmount: Amount,
  period: 'string',
  taxCode: 'string',
  taxRate: 'string',
  totalAmount: Amount,
  typeOfIncome: 'string',
}) {}

export class AuthTemplate extends /* @__PURE__ */ record({
  docName: 'string',
  id: 'number',
  imageAuthType: 'string',
  imageData: 'Blob',
  imageExtension: 'string',
  imageOriginalFileName: 'string',
  imageRawData: ['Blob'],
  modificationDate: 'string',
  templateId: 'number',
  templateName: 'string',
  templateText: 'string',
}) {}

export class AuthTemplateDocDetailsRest extends /* @__PURE__ */ record({
  authType: 'string',
  docId: 'number',
  docName: 'string',
  docType: 'string',
  id: 'number',
  modificationDate: 'string',
  narrative: 'string',
  netPayable: 'number',
  promoNo: 'string',
  servFee: 'number',
  template: AuthTemplate,
}) {}

export class RequestAuthorizationLetterRequest extends /* @__PURE__ */ transaction({
  authTemplate: AuthTemplateDocDetailsRest,
  currentAccount: Account,
  documentId: 'string',
  fee: FetchFeeRest,
  journalIdFeeDeduction: 'string',
  letterIndex: 'number',
  loanAccount: LoanAccount,
  loanAuthDetails: LoanAuthDetails,
  rfAssetDetail: RfAssetDetail,
  status: 'string',
  termsConditionsVersionId: TermsConditionsVersionId,
}) {}
