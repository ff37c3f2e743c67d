import { journey, type JourneyParts } from '#core/flows/journey';
import { privateTundraActivateVirtualCard } from '#features/merged-bank/merged-bank.flow-names';

import { privateNewDebitCard } from '../debit-cards.flow-names';
import { newCardJourney } from '../new-card/new-card.journey';

export const virtualCardJourney = journey(privateTundraActivateVirtualCard, {
  flow: () => import('./virtual-card.flow').then((m) => m.PrivateTundraActivateVirtualCardFlow),
  texts: [...[newCardJourney.texts ?? []].flat(), { en: () => import('./texts/en'), ar: () => import('./texts/ar') }],
  pages: {
    ...(newCardJourney.pages as JourneyParts<typeof privateNewDebitCard.steps>['pages']),
    preview: () =>
      import('./pages/preview-view.component').then((m) => m.TundraActivateVirtualCardPreviewViewComponent),
    confirmation: () =>
      import('./pages/confirmation-view.component').then((m) => m.TundraActivateVirtualCardConfirmationComponent),
    walletStatus: () => import('./pages/wallet-status.component').then((m) => m.AppleWalletStatusComponent),
  },
});
