/*
 * Ties the donation flow to its class, texts and pages, each loaded by its own import when it is
 * asked for.
 */
import { journey } from '#core/flows/journey';

import { transferTexts } from '../transfers.journey';
import { privateCharity } from './charity.flow-names';

/**
 * The page keys repeat the step names of `privateCharity`. The transfers' texts are needed too,
 * since the donation pages use some `private.transfers` wording.
 */
export const charityJourney = journey(privateCharity, {
  flow: () => import('./charity.flow').then((m) => m.PrivateCharityFlow),
  texts: [transferTexts, { en: () => import('./texts/en'), ar: () => import('./texts/ar') }],
  pages: {
    detailsPage: () => import('./pages/charity-details-view.component').then((m) => m.CharityDetailsViewComponent),
    confirm: () => import('./pages/charity-confirm.component').then((m) => m.CharityConfirmComponent),
    charitySuccess: () => import('./pages/charity-success.component').then((m) => m.CharitySuccessComponent),
    charityFailed: () => import('./pages/charity-failed-view.component').then((m) => m.CharityFailedViewComponent),
  },
});
