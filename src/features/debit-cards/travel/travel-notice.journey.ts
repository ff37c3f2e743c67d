/*
 * Ties the travel notice flow to its class, its texts and its four pages, with dynamic imports for
 * all but the shared card texts. Both result pages come from one module. The page keys are the
 * step names that the flow moves to, so rename them together.
 */
import { journey } from '#core/flows/journey';
import { cardTexts } from '#shared/cards/cards.journey';

import { travelNoticeManagement } from '../debit-cards.flow-names';

export const travelNoticeJourney = journey(travelNoticeManagement, {
  flow: () => import('./travel-notice.flow').then((m) => m.TravelNoticeManagementFlow),
  texts: [cardTexts, { en: () => import('./texts/en'), ar: () => import('./texts/ar') }],
  pages: {
    travelNoticeList: () =>
      import('./pages/travel-notice-list-view.component').then((m) => m.TravelNoticeListViewComponent),
    travelNoticeInit: () =>
      import('./pages/travel-notice-init-view.component').then((m) => m.TravelNoticeInitViewComponent),
    travelNoticeInitSuccess: () =>
      import('./pages/success-views.component').then((m) => m.TravelNoticeInitSuccessViewComponent),
    travelNoticeDeleteSuccess: () =>
      import('./pages/success-views.component').then((m) => m.TravelNoticeDeleteSuccessViewComponent),
  },
});
