/*
 * Ties each deposit flow to its flow class, texts and page. These are given as functions around a
 * dynamic import, so that calling the function is what starts the load.
 */
import { journey } from '#core/flows/journey';

import { beneva, timeDeposit } from './deposits.flow-names';

/**
 * Both journeys share this one pair of text modules.
 */
const texts = { en: () => import('./texts/en'), ar: () => import('./texts/ar') };

export const timeDepositJourney = journey(timeDeposit, {
  flow: () => import('./deposits.flow').then((m) => m.TimeDepositFlow),
  texts,
  pages: {
    timeDepositAccounts: () => import('./pages/deposits.pages').then((m) => m.TimeDepositAccountsViewComponent),
  },
});

export const benevaJourney = journey(beneva, {
  flow: () => import('./deposits.flow').then((m) => m.BenevaFlow),
  texts,
  pages: { benevaAccounts: () => import('./pages/deposits.pages').then((m) => m.BenevaAccountsViewComponent) },
});
