/*
 * Declares the activation and management journeys, each with its flow class, texts and pages
 * behind dynamic imports. The key `absherSuccess` is also the step that the activation flow goes
 * forward to.
 */
import { journey } from '#core/flows/journey';

import { eServiceAbsherAcivation, eServiceAbsherManagement } from '../e-services.flow-names';

/**
 * Shared by both journeys, so a text for either belongs in the same two modules.
 */
const texts = { en: () => import('./texts/en'), ar: () => import('./texts/ar') };

export const absherActivationJourney = journey(eServiceAbsherAcivation, {
  flow: () => import('./absher.flow').then((m) => m.EServiceAbsherAcivationFlow),
  texts,
  pages: {
    absherActivation: () => import('./pages/absher-activation.component').then((m) => m.AbsherActivationComponent),
    absherSuccess: () => import('./pages/absher-success.component').then((m) => m.AbsherSuccessComponent),
  },
});

export const absherManagementJourney = journey(eServiceAbsherManagement, {
  flow: () => import('./absher.flow').then((m) => m.EServiceAbsherManagementFlow),
  texts,
  pages: {
    absherView: () => import('./pages/absher-view.component').then((m) => m.AbsherViewComponent),
  },
});
