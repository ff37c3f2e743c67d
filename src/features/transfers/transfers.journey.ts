/*
 * Ties the step names of the transfers flow to the code that serves them. The flow, the texts and
 * the pages are given as functions around `import()`, so a module loads only when its function is
 * called. The keys under `pages` match the names in `privateTransfers.steps` one for one, and a
 * renamed step has to change in both.
 */
import { journey } from '#core/flows/journey';

import { privateTransfers } from './transfers.flow-names';

/**
 * Exported by itself, so another journey can list these texts without taking the transfer pages
 * along.
 */
export const transferTexts = { en: () => import('./texts/en'), ar: () => import('./texts/ar') };

export const transfersJourney = journey(privateTransfers, {
  flow: () => import('./transfers.flow').then((m) => m.PrivateTransfersFlow),
  texts: [
    transferTexts,
    { en: () => import('./beneficiaries/texts/en'), ar: () => import('./beneficiaries/texts/ar') },
  ],
  pages: {
    amountPage: () => import('./pages/amount/amount-page.component').then((m) => m.AmountPageComponent),
    beneficiarySelection: () =>
      import('./pages/selection/beneficiary-selection.component').then((m) => m.BeneficiarySelectionComponent),
    detailsPage: () => import('./pages/details/details-view.component').then((m) => m.DetailsViewComponent),
    confirmTransfer: () =>
      import('./pages/confirm/confirm-transfer-view.component').then((m) => m.ConfirmTransferViewComponent),
    confirmSchedule: () =>
      import('./pages/confirm/confirm-schedule-view.component').then((m) => m.ConfirmScheduleViewComponent),
    transferSuccess: () =>
      import('./pages/result/transfer-success-view.component').then((m) => m.TransferSuccessViewComponent),
    transferFailed: () =>
      import('./pages/result/transfer-failed-view.component').then((m) => m.TransferFailedViewComponent),
  },
});
