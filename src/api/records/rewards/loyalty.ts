import { record, transaction } from '#core/records/record';

import { Amount } from '../common/amount';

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
