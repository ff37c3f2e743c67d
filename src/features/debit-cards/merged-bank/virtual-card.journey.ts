/*
 * Ties the steps of the merged bank's card order to its flow, texts and pages, each loaded on
 * demand. It builds on the journey of the usual order and replaces the pages that differ.
 */
import { journey, type JourneyParts } from '#core/flows/journey';
import { privateTundraActivateVirtualCard } from '#features/merged-bank/merged-bank.flow-names';

import { privateNewDebitCard } from '../debit-cards.flow-names';
import { newCardJourney } from '../new-card/new-card.journey';

/**
 * The four order views share one module, so they go through one import, which is loaded once
 * however many of them are opened.
 */
const orderViews = () => import('./pages/order-views.component');

/**
 * The texts of the usual journey may be absent, a single entry or a list; wrapping and flattening
 * turns each case into a list, to which this journey's own texts are added.
 */
export const virtualCardJourney = journey(privateTundraActivateVirtualCard, {
  flow: () => import('./virtual-card.flow').then((m) => m.PrivateTundraActivateVirtualCardFlow),
  texts: [...[newCardJourney.texts ?? []].flat(), { en: () => import('./texts/en'), ar: () => import('./texts/ar') }],
  pages: {
    ...(newCardJourney.pages as JourneyParts<typeof privateNewDebitCard.steps>['pages']),
    // These entries must stay below the spread, since the later of two equal keys wins. A step not
    // named here, such as `selectName`, keeps the page of the usual order.
    preview: () =>
      import('./pages/preview-view.component').then((m) => m.TundraActivateVirtualCardPreviewViewComponent),
    print: () => import('./pages/print-view.component').then((m) => m.TundraActivateVirtualCardPrintViewComponent),
    pinSetup: () => orderViews().then((m) => m.TundraActivateVirtualCardPinSetupViewComponent),
    reEnterPin: () => orderViews().then((m) => m.TundraActivateVirtualCardReEnterPinViewComponent),
    delivery: () => orderViews().then((m) => m.TundraActivateVirtualCardDeliveryViewComponent),
    reviewDetails: () => orderViews().then((m) => m.TundraActivateVirtualCardReviewDetailsViewComponent),
    confirmation: () =>
      import('./pages/confirmation-view.component').then((m) => m.TundraActivateVirtualCardConfirmationComponent),
    walletStatus: () => import('./pages/wallet-status.component').then((m) => m.AppleWalletStatusComponent),
  },
});
