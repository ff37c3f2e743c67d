import { journey } from '#core/flows/journey';

import { manage, register } from './e-service-p2p.flow-names';

const texts = { en: () => import('./texts/en'), ar: () => import('./texts/ar') };

export const p2pRegisterJourney = journey(register, {
  flow: () => import('./e-service-p2p.flow').then((m) => m.EServiceP2pRegisterFlow),
  texts,
  pages: {
    registerP2pMain: () => import('./pages/register-p2p-main.component').then((m) => m.RegisterP2pMainComponent),
    reviewP2p: () => import('./pages/register-p2p-review.component').then((m) => m.RegisterP2pReviewComponent),
    success: () => import('./pages/register-p2p-success.component').then((m) => m.RegisterP2pSuccessComponent),
  },
});

export const p2pManageJourney = journey(manage, {
  flow: () => import('./e-service-p2p.flow').then((m) => m.EServiceP2pManageFlow),
  texts,
  pages: {
    details: () => import('./pages/p2p-manage-details.component').then((m) => m.P2pManageDetailsComponent),
    success: () => import('./pages/p2p-manage-success.component').then((m) => m.P2pManageSuccessComponent),
  },
});
