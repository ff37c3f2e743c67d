/*
 * Binds the emergency cash flow to its class, texts and pages, each imported only when its
 * function is called. The texts for assigning a PIN are included beside the flow's own.
 */
import { journey } from '#core/flows/journey';
import { cardTexts } from '#shared/cards/cards.journey';

import { emergencyCashManagement } from '../debit-cards.flow-names';

/**
 * The page keys have to match the steps used in the flow. Both cancellation results come from one
 * module, so they share an import.
 */
export const emergencyCashJourney = journey(emergencyCashManagement, {
  flow: () => import('./emergency-cash.flow').then((m) => m.EmergencyCashManagementFlow),
  texts: [
    cardTexts,
    { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
    { en: () => import('../assign-pin/texts/en'), ar: () => import('../assign-pin/texts/ar') },
  ],
  pages: {
    withdrawalAmount: () =>
      import('./pages/withdrawal-amount-view.component').then((m) => m.EmergencyCashViewComponent),
    enterPin: () => import('./pages/enter-pin-view.component').then((m) => m.EnterPinViewComponent),
    cancelWithdrawalSuccess: () =>
      import('./pages/cancel-views.component').then((m) => m.CancelWithdrawalSuccessViewComponent),
    cancelWithdrawalFail: () =>
      import('./pages/cancel-views.component').then((m) => m.CancelWithdrawalFailedViewComponent),
  },
});
