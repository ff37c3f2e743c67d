/*
 * Describes each letter as one journey: its flow class, its texts in two languages, and a page for
 * each step.
 */
import { journey } from '#core/flows/journey';

import { privateIssueBalanceCertificate, privateIssueIbanLetter } from './letters.flow-names';

const texts = { en: () => import('./texts/en'), ar: () => import('./texts/ar') };

export const issueIbanLetterJourney = journey(privateIssueIbanLetter, {
  flow: () => import('./letters.flow').then((m) => m.PrivateIssueIbanLetterFlow),
  texts,
  pages: {
    // The keys are the step names from the flow names, the same ones that the flow goes forward
    // to.
    main: () => import('./pages/iban-letter.pages').then((m) => m.IssueIbanLetterMainViewComponent),
    success: () => import('./pages/iban-letter.pages').then((m) => m.IssueIbanLetterSuccessViewComponent),
  },
});

/**
 * The texts are shared with the other letter, as their keys carry the name of the letter.
 */
export const issueBalanceCertificateJourney = journey(privateIssueBalanceCertificate, {
  flow: () => import('./letters.flow').then((m) => m.PrivateIssueBalanceCertificateFlow),
  texts,
  pages: {
    main: () => import('./pages/balance-certificate.pages').then((m) => m.IssueBalanceCertificateMainViewComponent),
    success: () =>
      import('./pages/balance-certificate.pages').then((m) => m.IssueBalanceCertificateSuccessViewComponent),
  },
});
