/*
 * Connects the steps of the drive-abroad flow with their pages, texts and flow class. The
 * functions around `import()` put off loading each module until it is asked for. Every step that
 * `PrivateAutoLeaseDriveAbroadFlow` moves to has a page here under the same key, so the two have
 * to change together.
 */
import { journey } from '#core/flows/journey';

import { vehicleTexts } from '../vehicle-texts.journey';
import { privateAutoLeaseDriveAbroad } from '../vehicles.flow-names';

export const driveAbroadJourney = journey(privateAutoLeaseDriveAbroad, {
  flow: () => import('./drive-abroad.flow').then((m) => m.PrivateAutoLeaseDriveAbroadFlow),
  texts: [vehicleTexts, { en: () => import('./texts/en'), ar: () => import('./texts/ar') }],
  pages: {
    // All seven pages are registered, although one visit skips some: a GCC country never leads to
    // `insurance` or `salary`.
    manage: () => import('./pages/manage.component').then((m) => m.AutoLeaseDriveAbroadManageViewComponent),
    request: () => import('./pages/request.component').then((m) => m.AutoLeaseDriveAbroadRequestViewComponent),
    insurance: () => import('./pages/insurance.component').then((m) => m.AutoLeaseDriveAbroadInsuranceViewComponent),
    salary: () => import('./pages/salary.component').then((m) => m.AutoLeaseDriveAbroadSalaryViewComponent),
    payment: () => import('./pages/payment.component').then((m) => m.AutoLeaseDriveAbroadPaymentViewComponent),
    success: () => import('./pages/success.component').then((m) => m.AutoLeaseDriveAbroadSuccessViewComponent),
    unsuccessful: () =>
      import('./pages/unsuccessful.component').then((m) => m.AutoLeaseDriveAbroadUnsuccessfulViewComponent),
  },
});
