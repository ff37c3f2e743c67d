/*
 * Gathers the journeys around accounts in one list, so that they can be registered together. The
 * letters and new-account modules supply two each; a journey left out here is missing from the
 * area.
 */
import { accountsJourney } from './accounts.journey';
import { chequeBookJourney } from './cheque-book/cheque-book.journey';
import { eStatementsJourney } from './e-statements/e-statements.journey';
import { issueBalanceCertificateJourney, issueIbanLetterJourney } from './letters/letters.journey';
import { newAccountJourney, newGoldAccountJourney } from './new-account/new-account.journey';

export const accountsArea = [
  accountsJourney,
  chequeBookJourney,
  eStatementsJourney,
  issueBalanceCertificateJourney,
  issueIbanLetterJourney,
  newAccountJourney,
  newGoldAccountJourney,
];
