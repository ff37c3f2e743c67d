/*
 * Binds the register and manage flows to their flow class, texts and pages. Each part is a
 * function around a dynamic import, so its module is fetched only when that function is called.
 * The page keys have to match the steps that the flow classes handle, such as activeQr and
 * activeQrProcess.
 */
import { journey } from '#core/flows/journey';

import { eservicePelixManage, eservicePelixRegister } from '../e-services.flow-names';

/**
 * Shared by both journeys, so a key added to these texts serves either one.
 */
const texts = { en: () => import('./texts/en'), ar: () => import('./texts/ar') };

export const pelixRegisterJourney = journey(eservicePelixRegister, {
  flow: () => import('./pelix.flow').then((m) => m.EservicePelixRegisterFlow),
  texts,
  pages: {
    register: () => import('./pages/pelix-register.component').then((m) => m.EservicePelixRegisterViewComponent),
    success: () => import('./pages/pelix-success.component').then((m) => m.ServicePelixSuccessComponent),
  },
});

export const pelixManageJourney = journey(eservicePelixManage, {
  flow: () => import('./pelix.flow').then((m) => m.EservicePelixManageFlow),
  texts,
  pages: {
    activeQr: () => import('./pages/pelix-manage.component').then((m) => m.EservicePelixManageViewComponent),
    success: () => import('./pages/pelix-success.component').then((m) => m.ServicePelixSuccessComponent),
    succesPrimary: () =>
      import('./pages/pelix-primary-success.component').then((m) => m.EservicePelixSuccesPrimaryComponent),
  },
});
