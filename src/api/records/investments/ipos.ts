import { openRecord, record, transaction } from '#core/records/record';

import { Amount } from '../common/amount';

export class IpoCompanyInfoResponse extends /* @__PURE__ */ record({
  amountShare: Amount,
  biddingPrice1: Amount,
  biddingPrice2: Amount,
  biddingPrice3: Amount,
  biddingPrice4: Amount,
  biddingPrice5: Amount,
  biddingPrice6: Amount,
  biddingPrice7: Amount,
  biddingPrice8: Amount,
  biddingPrice9: Amount,
  companyId: 'string',
  display: 'boolean',
  endDate: 'string',
  faqUrl: 'string',
  index: 'number',
  logoUrl: 'string',
  maximumShareNumber: 'string',
  minimumShareNumber: 'string',
  multiShare: 'string',
  name: 'string',
  shortName: 'string',
  showBiddingPrices: 'boolean',
  startDate: 'string',
  termsAndConditions: 'string',
}) {}

export class IpoInquiryNewResponse extends /* @__PURE__ */ record({
  address1: 'string',
  address2: 'string',
  bankCode: 'number',
  cif: 'string',
  city: 'string',
  country: 'string',
  dateBirth: 'string',
  familyName: 'string',
  fatherName: 'string',
  firstName: 'string',
  fullName: 'string',
  gender: 'string',
  grandFatherName: 'string',
  names: 'string',
  nin: 'string',
  ninType: 'string',
  noOfSubscriber: 'number',
  phone: 'string',
  poBox: 'number',
  subsCat: 'number',
  zipCode: 'number',
}) {}

export class IpoInquiryNoRegisterResponse extends /* @__PURE__ */ record({
  address1: 'string',
  address2: 'string',
  cif: 'string',
  city: 'string',
  clientType: 'string',
  country: 'string',
  customerNames: 'string',
  gender: 'string',
  ipoType: 'string',
  nin: 'string',
  ninType: 'string',
  noOfShares: 'number',
  noOfSubscriber: 'number',
  phone: 'string',
  poBox: 'number',
  sharesSubscribe: 'number',
  zipCode: 'string',
}) {}

export class IpoInquiryRegisterResponse extends /* @__PURE__ */ record({
  addShares: 'number',
  applNo: 'string',
  banckAcc: 'string',
  bankCode: 'number',
  biddingPrice: Amount,
  branchCode: 'string',
  cif: 'string',
  datePaid: 'string',
  familyName: 'string',
  fatherName: 'string',
  firstName: 'string',
  fullName: 'any',
  grandFatherName: 'string',
  grandGFatherName: 'string',
  holdingShare: 'string',
  name: 'string',
  nin: 'string',
  ninType: 'string',
  noOfShares: 'number',
  noOfSubscriber: 'number',
  sharesReqElegible: 'string',
  sharesSubscribe: 'number',
  totalShares: 'number',
  totalValue: Amount,
}) {}

export class IpoInquiryResponse extends /* @__PURE__ */ record({
  _new: 'boolean',
  ipoInquiryNewResponse: IpoInquiryNewResponse,
  ipoInquiryNoRegisterResponse: IpoInquiryNoRegisterResponse,
  ipoInquiryRegisterResponse: IpoInquiryRegisterResponse,
}) {}

export class IpoCompanySubscriptionTransaction extends /* @__PURE__ */ transaction({
  acceptedTermsAndConditions: 'boolean',
  accountIndex: 'string',
  balance: Amount,
  companyIndex: 'string',
  date: 'string',
  journal: 'string',
  numberOfShares: 'number',
  numberOfSubscriber: 'number',
  serial: 'string',
  totalAmount: Amount,
}) {}

export class IpoCapitalIncreaseTransaction extends /* @__PURE__ */ transaction({
  acceptedTermsAndConditions: 'boolean',
  accountIndex: 'string',
  balance: Amount,
  companyIndex: 'string',
  date: 'string',
  journal: 'string',
  numberOfShares: 'number',
  numberOfSubscriber: 'number',
  selectedBiddingPrice: 'string',
  serial: 'string',
  totalAmount: Amount,
}) {}

export class IpoCompanyRecordResponse extends /* @__PURE__ */ record({
  currentValue: Amount,
  display: 'boolean',
  faqUrl: 'string',
  index: 'number',
  logoUrl: 'string',
  numberRecord: 'number',
  portFolioNumber: 'number',
  quantity: 'number',
  shareCode: 'number',
  symbolDescription: 'string',
  termsAndConditions: 'string',
}) {}

export class IpoSellingCompanyTransaction extends /* @__PURE__ */ transaction({
  acceptedTermsAndConditions: 'boolean',
  balance: Amount,
  companyIndex: 'string',
  date: 'string',
  journal: 'string',
  portifolioNumber: 'number',
  serial: 'string',
}) {}

export class MarketReminderTimeResponse extends /* @__PURE__ */ record({
  closeHour: 'string',
  closeMeridiem: 'string',
  closeMin: 'string',
  marketOpen: 'boolean',
  openHour: 'string',
  openMeridiem: 'string',
  openMin: 'string',
}) {}

export class InquiryIpoCompany extends /* @__PURE__ */ openRecord({
  ipoCompanyInfoResponse: IpoCompanyInfoResponse,
  ipoInquiryResponse: IpoInquiryResponse,
}) {}

export class OpenMarketReminderRequest extends /* @__PURE__ */ openRecord({
  activeSince: 'string',
}) {}
