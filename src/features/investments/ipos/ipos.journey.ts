/*
 * Ties the four IPO flows to their flow classes, texts and pages. Everything sits behind a dynamic
 * import, so a module is fetched when its function is first called and not at start-up. The page
 * keys are the step names; the sell tab, for one, names `reminderSet` as its next step.
 */
import { journey } from '#core/flows/journey';

import { privateIpoCapitalIncrease, privateIpos, privateIpoSell, privateIpoSubscribe } from '../ipos.flow-names';

/**
 * Shared by all four journeys, so a key added for one is loaded with the others.
 */
const texts = { en: () => import('./texts/en'), ar: () => import('./texts/ar') };
/**
 * One module serves the closing pages of three journeys. Calling this again yields the same module
 * without a second download.
 */
const results = () => import('./pages/ipo-result.pages');
const capitalIncrease = () => import('./pages/capital-increase.pages');

export const ipoDashboardJourney = journey(privateIpos, {
  flow: () => import('./ipo-dashboard.flow').then((m) => m.PrivateIposFlow),
  texts,
  pages: {
    dashboard: () => import('./pages/dashboard/ipo-dashboard.component').then((m) => m.IpoDashboardComponent),
    reminderSet: () => results().then((m) => m.ReminderSetComponent),
  },
});

export const ipoSubscribeJourney = journey(privateIpoSubscribe, {
  // The selling journey takes its flow from this same module.
  flow: () => import('./ipo-orders.flow').then((m) => m.PrivateIpoSubscribeFlow),
  texts,
  pages: {
    ipoDetails: () => import('./pages/subscribe/details.component').then((m) => m.IpoSubscribeDetailsViewComponent),
    dependents: () => import('./pages/subscribe/dependents.component').then((m) => m.IpoSubscribeDependentsComponent),
    paymentDetails: () => import('./pages/subscribe/payment.component').then((m) => m.PaymentDetailsViewComponent),
    reviewDetails: () => import('./pages/subscribe/review.component').then((m) => m.IpoSubscribeReviewDetailsComponent),
    success: () => results().then((m) => m.IpoSubscribeSuccessComponent),
  },
});

export const ipoSellJourney = journey(privateIpoSell, {
  flow: () => import('./ipo-orders.flow').then((m) => m.PrivateIpoSellFlow),
  texts,
  pages: {
    ipoDetails: () => import('./pages/sell/details.component').then((m) => m.IpoSellDetailsViewComponent),
    accountDetails: () => import('./pages/sell/account.component').then((m) => m.AccountDetailsViewComponent),
    reviewDetails: () => import('./pages/sell/review.component').then((m) => m.IpoSellReviewDetailsComponent),
    success: () => results().then((m) => m.IpoSellSuccessComponent),
  },
});

/**
 * Its flow lives beside that of the dashboard.
 */
export const ipoCapitalIncreaseJourney = journey(privateIpoCapitalIncrease, {
  flow: () => import('./ipo-dashboard.flow').then((m) => m.IpoCapitalIncreaseFlow),
  texts,
  pages: {
    // The same component as `ipoDetails`: two step names, one page.
    homePage: () => capitalIncrease().then((m) => m.IpoCapitalIncreaseDetailsViewComponent),
    ipoDetails: () => capitalIncrease().then((m) => m.IpoCapitalIncreaseDetailsViewComponent),
    success: () => capitalIncrease().then((m) => m.IpoCapitalIncreaseSuccessComponent),
  },
});
