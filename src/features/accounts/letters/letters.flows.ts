/*
 * Registers both letter flows, each with a loader for its class and the texts they share. The
 * imports sit in functions, so nothing is fetched until one is called.
 */
import { provideFlows } from '#core/flows/provide-flows';

import { privateIssueBalanceCertificate, privateIssueIbanLetter } from './letters.flow-names';

const texts = { en: () => import('./texts/en'), ar: () => import('./texts/ar') };

export const provideLetterFlows = () => [
  provideFlows(privateIssueIbanLetter, {
    load: () => import('./letters.flow').then((m) => m.PrivateIssueIbanLetterFlow),
    texts,
  }),
  provideFlows(privateIssueBalanceCertificate, {
    load: () => import('./letters.flow').then((m) => m.PrivateIssueBalanceCertificateFlow),
    texts,
  }),
];
