/*
 * Binds the SIMAH flow to its class, texts and two pages, each loaded on demand; the page keys
 * match the flow's registerProcess and successProcess.
 */
import { journey } from '#core/flows/journey';

import { E_SERVICE_SIMAH_FLOWS } from '../e-services.flow-names';

export const simahJourney = journey(E_SERVICE_SIMAH_FLOWS, {
  flow: () => import('./e-service-simah.flow').then((m) => m.EServiceSimahFlow),
  texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  pages: {
    register: () => import('./pages/simah-register.component').then((m) => m.EServiceSimahRegisterComponent),
    success: () => import('./pages/simah-success.component').then((m) => m.EServiceSimahSuccessComponent),
  },
});
