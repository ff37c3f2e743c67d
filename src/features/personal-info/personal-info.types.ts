/** What was changed, for the page that says so. */
export enum PersonalInfoSuccessType {
  USER = 'user',
  EMAIL_ADDED = 'emailAdded',
  EMAIL_UPDATED = 'emailUpdated',
  EMAIL_VERIFIED = 'emailVerified',
  NATIONAL_ADDRESS = 'nationalAddress',
  NATIONAL_ID = 'nationalID',
  TAX_RESIDENCY = 'taxResidency',
}

export enum EkycStatus {
  UPDATED = 'updated',
  PENDING = 'pending',
  UPDATABLE = 'updatable',
  EXPIRED = 'expired',
  RISK_CUSTOMER = 'risk_customer',
}
