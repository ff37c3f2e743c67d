/*
 * Connects the steps of the driver flow with the code and texts behind them. Everything is given
 * as a function around a dynamic `import`, so a page or language is loaded only when its function
 * is called.
 */
import { journey } from '#core/flows/journey';

import { vehicleTexts } from '../vehicle-texts.journey';
import { privateAutoLeaseDriver } from '../vehicles.flow-names';

export const driverJourney = journey(privateAutoLeaseDriver, {
  flow: () => import('./driver.flow').then((m) => m.PrivateAutoLeaseDriverFlow),
  texts: [vehicleTexts, { en: () => import('./texts/en'), ar: () => import('./texts/ar') }],
  pages: {
    // These keys are the step names that the flow goes to, so a renamed step must change in both
    // places.
    addDriver: () => import('./pages/add-driver.component').then((m) => m.AutoLeaseAddDriverViewComponent),
    reviewDetails: () =>
      import('./pages/review-details.component').then((m) => m.AutoLeaseDriverReviewDetailsViewComponent),
    success: () => import('./pages/success.component').then((m) => m.AutoLeaseDriverSuccessViewComponent),
    failure: () => import('./pages/failure.component').then((m) => m.AutoLeaseDriverFailureViewComponent),
    driveLocally: () =>
      import('./pages/drive-locally.component').then((m) => m.AutoLeaseDriverDriveLocallyViewComponent),
  },
});
