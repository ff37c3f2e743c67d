/** What the bank knows of the customer, and how to change it. */
export const privatePersonalInfoManage = {
  moduleName: 'private/personalInfo',
  flowName: 'personalInfoManage',
  steps: {
    main: 'main',
    user: 'user',
    email: 'email',
    emailVerify: 'emailVerify',
    nationalAddress: 'nationalAddress',
    internationalTransfer: 'internationalTransfer',
    taxResidency: 'taxResidency',
    nationalId: 'nationalId',
    success: 'success',
    comingSoonFeature: 'comingSoonFeature',
  },
  events: { mobile: 'mobile' },
} as const;

/** Brings the know-your-customer answers up to date. */
export const privatePersonalInfoEkyc = {
  moduleName: 'private/personalInfoEkyc',
  flowName: 'personalInfoEkyc',
  steps: {
    main: 'main',
    personalInfo: 'personalInfo',
    financialDetails: 'financialDetails',
    homeAdress: 'homeAdress',
    reviewDetails: 'reviewDetails',
    success: 'success',
    email: 'email',
    emailVerify: 'emailVerify',
  },
  closedToLinks: true,
} as const;
