import { journey } from '#core/flows/journey';
import { privateMonthlyExpenses, privateSimahCheck } from './personal-finance.flow-names';

const texts = [
  { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  { en: () => import('./lending/texts/en'), ar: () => import('./lending/texts/ar') },
];

const simahCheckJourney = journey(privateSimahCheck, {
  flow: () => import('./lending/simah-check.flow').then((m) => m.PrivateSimahCheckFlow),
  texts,
  pages: {
    main: () => import('./lending/pages/simah-check-main-view.component').then((m) => m.SimahCheckMainViewComponent),
    declined: () =>
      import('./lending/pages/simah-check-declined-view.component').then((m) => m.SimahCheckDeclinedViewComponent),
  },
});

const monthlyExpensesJourney = journey(privateMonthlyExpenses, {
  flow: () => import('./lending/monthly-expenses.flow').then((m) => m.PrivateMonthlyExpensesFlow),
  texts,
  pages: { main: () => import('./lending/pages/monthly-expenses.component').then((m) => m.MonthlyExpensesComponent) },
});

export const personalFinanceArea = [simahCheckJourney, monthlyExpensesJourney];
