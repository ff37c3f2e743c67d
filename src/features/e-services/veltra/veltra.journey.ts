/*
 * Declares the two token journeys, each with its flow class, its texts and a page for each step.
 * Everything is given as a function around a dynamic import, so a module is fetched only when that
 * function is called.
 */
import { journey } from '#core/flows/journey';

import { E_SERVICE_VELTRA_FLOWS } from '../e-services.flow-names';

/**
 * Used by both journeys: the token's own wording and the wording that the e-services share.
 */
const texts = [
  { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  { en: () => import('../texts/en'), ar: () => import('../texts/ar') },
];

/**
 * The page keys are the step names that the flow class moves between, so the two must be renamed
 * together.
 */
export const tokenActivationJourney = journey(E_SERVICE_VELTRA_FLOWS.activation, {
  flow: () => import('./veltra.flow').then((m) => m.EServiceVeltraActivationFlow),
  texts,
  pages: {
    register: () => import('./pages/veltra-register.component').then((m) => m.EServiceVeltraRegisterView),
    activation: () => import('./pages/veltra-activation.component').then((m) => m.EServiceVeltraActivationView),
    success: () => import('./pages/veltra-success.component').then((m) => m.EServiceVeltraActivationSuccessView),
  },
});

/**
 * Has no activation page of its own; the status step opens the other journey for that.
 */
export const tokenModificationJourney = journey(E_SERVICE_VELTRA_FLOWS.modification, {
  flow: () => import('./veltra.flow').then((m) => m.EServiceVeltraModificationFlow),
  texts,
  pages: {
    status: () => import('./pages/veltra-status.component').then((m) => m.EServiceVeltraStatusView),
    success: () => import('./pages/veltra-success.component').then((m) => m.EServiceVeltraDeactivateSuccessView),
  },
});
