import { journey } from '#core/flows/journey';

import { privateTransfers } from './transfers.flow-names';

const confirmation = () =>
  import('./pages/confirm/confirm-transfer-view.component').then((m) => m.ConfirmTransferViewComponent);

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
    confirmTransfer: confirmation,
    confirmSchedule: confirmation,
    transferSuccess: () =>
      import('./pages/result/transfer-success-view.component').then((m) => m.TransferSuccessViewComponent),
    transferFailed: () =>
      import('./pages/result/transfer-failed-view.component').then((m) => m.TransferFailedViewComponent),
  },
});
