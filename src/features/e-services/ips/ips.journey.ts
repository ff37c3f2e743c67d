/*
 * Binds the two IPS flows to their pages and texts by dynamic imports. Both take their flow class
 * from the same module, and the keys under pages repeat the keys of the flow's steps.
 */
import { journey } from '#core/flows/journey';

import { E_SERVICE_IPS_FLOWS } from '../e-services.flow-names';

/**
 * Holds functions and not loaded texts, so both journeys share them and nothing loads yet.
 */
const texts = { en: () => import('./texts/en'), ar: () => import('./texts/ar') };

export const ipsRegistrationJourney = journey(E_SERVICE_IPS_FLOWS.registration, {
  flow: () => import('./ips.flow').then((m) => m.EServiceIpsRegistrationFlow),
  texts,
  pages: {
    ipsRegister: () => import('./pages/ips-register.component').then((m) => m.EserviceIpsRegisterView),
    ipsSuccess: () => import('./pages/ips-success.component').then((m) => m.EserviceIpsSuccessView),
  },
});

export const ipsManageJourney = journey(E_SERVICE_IPS_FLOWS.manage, {
  flow: () => import('./ips.flow').then((m) => m.EServiceIpsManageFlow),
  texts,
  pages: {
    ipsList: () => import('./pages/ips-list.component').then((m) => m.EserviceIpsListView),
    ipsSuccess: () => import('./pages/ips-manage-success.component').then((m) => m.EserviceIpsManageSuccessView),
  },
});
