/*
 * Connects the registration flow's names with its class, texts and pages, all behind import
 * functions except the shared vehicle texts, whose definition is imported directly. Each page key
 * has a method in the flow class with the same name plus Process, such as review and
 * reviewProcess, so a new step needs an entry in both.
 */
import { journey } from '#core/flows/journey';

import { vehicleTexts } from '../vehicle-texts.journey';
import { privateCarRegistration } from '../vehicles.flow-names';

export const carRegistrationJourney = journey(privateCarRegistration, {
  flow: () => import('./car-registration.flow').then((m) => m.CarRegistrationFlow),
  texts: [vehicleTexts, { en: () => import('./texts/en'), ar: () => import('./texts/ar') }],
  pages: {
    main: () => import('./pages/main.component').then((m) => m.CarRegistrationMainViewComponent),
    mainCarRegistration: () => import('./pages/renew.component').then((m) => m.CarRegistrationMainRenewViewComponent),
    selectIssue: () => import('./pages/select-issue.component').then((m) => m.CarRegistrationSelectIssueViewComponent),
    registrationForm: () =>
      import('./pages/self-service.component').then((m) => m.CarRegistrationSelfServiceViewComponent),
    payment: () => import('./pages/payment.component').then((m) => m.CarRegistrationPaymentViewComponent),
    information: () => import('./pages/information.component').then((m) => m.CarRegistrationInformationComponent),
    // Main leads here when a loss is chosen while a renewal is on offer.
    expiration: () => import('./pages/expiration.component').then((m) => m.CarRegistrationExpirationComponent),
    statusReport: () =>
      import('./pages/status-report.component').then((m) => m.CarRegistrationStatusReportViewComponent),
    review: () => import('./pages/review.component').then((m) => m.CarRegistrationReviewViewComponent),
  },
});
