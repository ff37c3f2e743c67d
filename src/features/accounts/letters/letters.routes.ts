/*
 * Ties each step of the two letters to the page component that shows it. Both pages of a letter
 * live in one module, so whoever reaches the second step finds it already loaded.
 */
import { flowRoutes } from '#core/flows/provide-flows';

import { privateIssueBalanceCertificate, privateIssueIbanLetter } from './letters.flow-names';

export const ibanLetterRoutes = flowRoutes(privateIssueIbanLetter, {
  main: () => import('./pages/iban-letter.pages').then((m) => m.IssueIbanLetterMainViewComponent),
  success: () => import('./pages/iban-letter.pages').then((m) => m.IssueIbanLetterSuccessViewComponent),
});

export const balanceCertificateRoutes = flowRoutes(privateIssueBalanceCertificate, {
  main: () => import('./pages/balance-certificate.pages').then((m) => m.IssueBalanceCertificateMainViewComponent),
  success: () => import('./pages/balance-certificate.pages').then((m) => m.IssueBalanceCertificateSuccessViewComponent),
});
