/*
 * Ties the portfolio flow to its texts and pages, each behind a dynamic import that loads nothing
 * until it is called. The page keys match the step names the flow uses.
 */
import { journey } from '#core/flows/journey';

import { privateTadawulPortfolioPage } from '../investments.flow-names';

export const portfoliosJourney = journey(privateTadawulPortfolioPage, {
  flow: () => import('./portfolios.flow').then((m) => m.PrivateTadawulPortfolioPageFlow),
  texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  pages: {
    main: () => import('./pages/tadawul-portfolio-page.component').then((m) => m.TadawulPortfolioPageComponent),
    tradingAccount: () =>
      import('./pages/trading-account.component').then((m) => m.TadawulTradingAccountDefaultComponent),
  },
});
