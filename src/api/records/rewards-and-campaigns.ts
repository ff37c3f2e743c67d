import { openRecord, record, transaction } from '#core/records/record';
import { Amount } from './amount';
import { ActivityFile } from './customer-profile';

export class LoyaltyMembership extends /* @__PURE__ */ record({
  expiringPoints: 'number',
  membershipNumber: 'string',
  nativeError2008: 'boolean',
  pointsExpiryDate: 'string',
  totalPoints: 'number',
}) {}

export class LoyaltyRewardCard extends /* @__PURE__ */ record({
  balance: Amount,
  cardHolderName: 'string',
  cardType: 'string',
  cashbackEligible: 'boolean',
  first4Digits: 'string',
  last4Digits: 'string',
  maxPointsLimit: 'number',
  minPointsLimit: 'number',
  multiplesRedeemable: 'number',
  pointsRatio: 'number',
  prepaid: 'boolean',
  type: 'string',
}) {}

export class LoyaltyCashbackTransaction extends /* @__PURE__ */ transaction({
  activityDate: 'string',
  amountPoints: 'number',
  amountSar: Amount,
  cashbackAmount: Amount,
  cashbackSuccess: 'boolean',
  first4Digits: 'string',
  last4Digits: 'string',
  membershipNumber: 'string',
  nationalId: 'string',
  redeemedPoints: 'number',
  transactionDate: 'string',
  transactionDesc: 'string',
  transactionId: 'string',
  verifiedOtp: 'string',
}) {}

export class CreateActivityRequest extends /* @__PURE__ */ record({
  attachments: [ActivityFile],
  description: 'string',
  platform: 'string',
  preferredDate: 'string',
  type: 'string',
}) {}

export class FeedbackAfterCallResponseEntry extends /* @__PURE__ */ openRecord({}) {}

export class FeedbackAfterCallRequest extends /* @__PURE__ */ record({
  activityId: 'string',
  activityStatus: 'string',
  campaignId: 'string',
  feedbackResponses: [FeedbackAfterCallResponseEntry],
}) {}

export class FeedbackAfterCallCodeResponse extends /* @__PURE__ */ record({
  affluent: 'string',
  affluentAnswer1: 'string',
  affluentAnswer2: 'string',
  affluentAnswer3: 'string',
  affluentAnswer4: 'string',
  affluentAnswer5: 'string',
  affluentQuestion1: 'string',
  affluentQuestion2: 'string',
  privateBanking: 'string',
  privateBankingAnswer1: 'string',
  privateBankingAnswer2: 'string',
  privateBankingAnswer3: 'string',
  privateBankingAnswer4: 'string',
  privateBankingAnswer5: 'string',
  privateBankingQuestion1: 'string',
  privateBankingQuestion2: 'string',
}) {}

export class EGainGenerateResponse extends /* @__PURE__ */ record({
  cif: 'string',
  email: 'string',
  language: 'string',
  phone: 'string',
  segment: 'string',
  subject: 'string',
  token: 'string',
  username: 'string',
}) {}

export class CampaignAction extends /* @__PURE__ */ record({
  actionDescription: 'string',
  actionType: 'string',
  campaignId: 'string',
  internalPage: 'boolean',
  landingPage: 'string',
  landingPageParam: 'string',
  selected: 'boolean',
}) {}

export class CampaignImage extends /* @__PURE__ */ record({
  content: 'string',
  contentType: 'string',
  id: 'string',
}) {}

export class CampaignCard extends /* @__PURE__ */ record({
  actions: [CampaignAction],
  channel: 'string',
  description: 'string',
  id: 'string',
  image: CampaignImage,
  otherServiceName: 'string',
  priority: 'number',
  serviceName: 'string',
  serviceType: 'string',
  subChannel: 'string',
  title: 'string',
}) {}

export class LocationContact extends /* @__PURE__ */ openRecord({}) {}

export class LocationRest extends /* @__PURE__ */ record({
  address: 'string',
  branchId: 'number',
  city: 'string',
  contacts: [LocationContact],
  entityId: 'string',
  fridayFromId: 'string',
  fridayToId: 'string',
  id: 'string',
  kiosksId: 'boolean',
  location: ['number'],
  mondayFromId: 'string',
  mondayToId: 'string',
  name: 'string',
  phoneId: 'string',
  region: 'string',
  saturdayFromId: 'string',
  saturdayToId: 'string',
  subtypes: 'string',
  sundayFromId: 'string',
  sundayToId: 'string',
  thursdayFromId: 'string',
  thursdayToId: 'string',
  tuesdayFromId: 'string',
  tuesdayToId: 'string',
  type: 'string',
  wednesdayFromId: 'string',
  wednesdayToId: 'string',
}) {}

export class IWatchCard extends /* @__PURE__ */ record({
  balance: Amount,
  id: 'number',
  nickName: 'string',
  number: 'string',
  primary: 'boolean',
}) {}

export class IWatchCompletedTransaction extends /* @__PURE__ */ record({
  amount: Amount,
  date: 'string',
  transactionDescription: 'string',
}) {}

export class IWatchBill extends /* @__PURE__ */ record({
  amount: Amount,
  billerDescription: 'string',
  description: 'string',
  id: 'number',
}) {}

export class IWatchAccountTransaction extends /* @__PURE__ */ record({
  amount: Amount,
  id: 'number',
  processingDate: 'string',
  transactionDescription: 'string',
}) {}

export class AbsherActivationDetails extends /* @__PURE__ */ record({
  email: 'string',
  idNumber: 'string',
  idType: 'string',
  mobileNumber: 'string',
}) {}

export class AbsherActivationTransaction extends /* @__PURE__ */ transaction({
  email: 'string',
  idNumber: 'string',
  idType: 'string',
  mobileNumber: 'string',
}) {}

export class EGainUrl extends /* @__PURE__ */ openRecord({
  url: 'string',
}) {}

export class VideoCallCreateActivityResponse extends /* @__PURE__ */ openRecord({}) {}

export class IWatchAccount extends /* @__PURE__ */ openRecord({}) {}
