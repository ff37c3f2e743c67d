/*
 * Declares the credit check and the monthly expenses as two journeys that share their texts. Flow,
 * texts and pages are functions around dynamic imports, so a module loads only once its function
 * is called.
 */
import { journey } from '#core/flows/journey';

import { privateMonthlyExpenses, privateSimahCheck } from './lending.flow-names';

const texts = { en: () => import('./texts/en'), ar: () => import('./texts/ar') };

const simahCheckJourney = journey(privateSimahCheck, {
  flow: () => import('./simah-check.flow').then((m) => m.PrivateSimahCheckFlow),
  texts,
  pages: {
    // The page keys have the same names as the steps in privateSimahCheck.
    main: () => import('./pages/simah-check-main-view.component').then((m) => m.SimahCheckMainViewComponent),
    declined: () =>
      import('./pages/simah-check-declined-view.component').then((m) => m.SimahCheckDeclinedViewComponent),
  },
});

const monthlyExpensesJourney = journey(privateMonthlyExpenses, {
  flow: () => import('./monthly-expenses.flow').then((m) => m.PrivateMonthlyExpensesFlow),
  texts,
  pages: { main: () => import('./pages/monthly-expenses.component').then((m) => m.MonthlyExpensesComponent) },
});

export const lendingArea = [simahCheckJourney, monthlyExpensesJourney];
