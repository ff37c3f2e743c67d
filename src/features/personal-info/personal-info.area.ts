/*
 * Ties the steps of the two personal info flows to the code that serves them and exports both
 * journeys as one list. The flows, texts and pages are given as functions around dynamic imports,
 * so nothing is fetched until one is called. Pages that serve more than one step are declared once
 * at the top and shared.
 */
import { journey } from '#core/flows/journey';

import { privatePersonalInfoEkyc, privatePersonalInfoManage } from './personal-info.flow-names';

const texts = { en: () => import('./texts/en'), ar: () => import('./texts/ar') };
/**
 * Used by both journeys, as is emailVerify, so a change to either page shows in both flows.
 */
const email = () => import('./pages/email.component').then((m) => m.PersonalInfoManageEmailComponent);
const emailVerify = () =>
  import('./pages/email-verify.component').then((m) => m.PersonalInfoManageEmailVerifyComponent);
/**
 * Serves two steps of the second journey, main and reviewDetails.
 */
const review = () => import('./kyc/pages/review.component').then((m) => m.PersonalInfoEkycMainComponent);

/**
 * The page keys match the step names in the flow names one for one, so a renamed step has to be
 * renamed here too.
 */
const manageJourney = journey(privatePersonalInfoManage, {
  flow: () => import('./personal-info.flow').then((m) => m.PrivatePersonalInfoManageFlow),
  texts,
  pages: {
    main: () => import('./pages/main.component').then((m) => m.PersonalInfoManageViewComponent),
    user: () => import('./pages/user.component').then((m) => m.PersonalInfoManageUserComponent),
    email,
    emailVerify,
    nationalAddress: () =>
      import('./pages/national-address.component').then((m) => m.PersonalInfoManageNationalAddressComponent),
    internationalTransfer: () =>
      import('./pages/international-address.component').then((m) => m.PersonalInfoManageInternationalTransferComponent),
    taxResidency: () =>
      import('./pages/tax-residency.component').then((m) => m.PersonalInfoManageTaxResidencyComponent),
    nationalId: () => import('./pages/national-id.component').then((m) => m.PersonalInfoManageNationalIdComponent),
    success: () => import('./pages/success.component').then((m) => m.PersonalInfoManageSuccessComponent),
    comingSoonFeature: () =>
      import('#shared/coming-soon/coming-soon-view.component').then((m) => m.ComingSoonViewComponent),
  },
});

/**
 * This journey takes a list of texts: the shared ones, which the email pages also use in the first
 * journey, and its own.
 */
const kycJourney = journey(privatePersonalInfoEkyc, {
  flow: () => import('./kyc/kyc.flow').then((m) => m.PrivatePersonalInfoEkycFlow),
  texts: [texts, { en: () => import('./kyc/texts/en'), ar: () => import('./kyc/texts/ar') }],
  pages: {
    main: review,
    personalInfo: () => import('./kyc/pages/edit-personal.component').then((m) => m.PersonalInfoEditPersonalComponent),
    financialDetails: () =>
      import('./kyc/pages/edit-financial.component').then((m) => m.PersonalInfoEditFinancialComponent),
    // The key repeats the step name letter for letter, so the spelling can only change in both
    // places together.
    homeAdress: () => import('./kyc/pages/edit-home.component').then((m) => m.PersonalInfoEditHomeComponent),
    reviewDetails: review,
    success: () => import('./kyc/pages/success.component').then((m) => m.PersonalInfoEkycSuccessComponent),
    email,
    emailVerify,
  },
});

export const personalInfoArea = [manageJourney, kycJourney];
