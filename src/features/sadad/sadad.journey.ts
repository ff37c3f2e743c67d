/*
 * Ties each set of flow names to what serves it: a flow class, the texts and the page components.
 * Only `journey` and the names are imported statically; the rest sits in functions around a
 * dynamic `import()`, so it is loaded when such a function is called and the bundler can put it
 * into separate chunks. A static import of a page or flow here would pull it into the chunk of
 * this list.
 */
import { journey } from '#core/flows/journey';

import { privateAddMobile, privateSADADMobilePage, privateSadadRecharge } from './mobile-recharge.flow-names';
import {
  privateActivateBillPayment,
  privateAddSadadBiller,
  privateSadadDashboard,
  privateSadadOneTime,
} from './sadad.flow-names';

/**
 * One object serves all the journeys below. A module is evaluated once however often it is
 * imported, so a second journey in the same language reuses the texts already loaded.
 */
const texts = { en: () => import('./texts/en'), ar: () => import('./texts/ar') };

/**
 * A dynamic import resolves to the whole module, so each `then` picks the one exported class out
 * of it. Renaming a class therefore means changing it here too.
 */
export const sadadHubJourney = journey(privateSadadDashboard, {
  flow: () => import('./hub/sadad-hub.flow').then((m) => m.PrivateSadadDashboardFlow),
  texts,
  pages: {
    paymentHistory: () => import('./hub/pages/payment-history.component').then((m) => m.SadadPaymentHistoryComponent),
    addPayment: () => import('./hub/pages/add-payment.component').then((m) => m.SadadAddPaymentComponent),
  },
});

export const billPaymentJourney = journey(privateActivateBillPayment, {
  flow: () => import('./bills/bill-payment.flow').then((m) => m.PrivateActivateBillPaymentFlow),
  texts,
  pages: {
    // Pages go by the key of a step and not by its value: this step has the value `dashboard` but
    // is listed as `billPaymentDashboard`.
    billPaymentDashboard: () =>
      import('./bills/pages/bill-dashboard.component').then((m) => m.BillPaymentDashboardComponent),
    billPayment: () => import('./bills/pages/bill-amounts.component').then((m) => m.BillPaymentComponent),
    billPaymentSummary: () => import('./bills/pages/bill-summary.component').then((m) => m.BillPaymentSummaryComponent),
    billPaymentSuccess: () => import('./bills/pages/bill-result.component').then((m) => m.BillPaymentSuccessComponent),
  },
});

export const addBillerJourney = journey(privateAddSadadBiller, {
  flow: () => import('./add-biller/add-biller.flow').then((m) => m.PrivateAddSadadBillerFlow),
  texts,
  pages: {
    addSadadBiller: () => import('./add-biller/pages/add-biller.component').then((m) => m.AddSadadBillerComponent),
    review: () => import('./add-biller/pages/add-biller-review.component').then((m) => m.AddSadadBillerReviewComponent),
    addSuccess: () =>
      import('./add-biller/pages/add-biller-success.component').then((m) => m.AddSadadBillerSuccessComponent),
  },
});

export const oneTimePaymentJourney = journey(privateSadadOneTime, {
  flow: () => import('./one-time/one-time.flow').then((m) => m.PrivateSadadOneTimeFlow),
  texts,
  pages: {
    oneTimePayment: () =>
      import('./one-time/pages/one-time-biller.component').then((m) => m.SadadOneTimePaymentComponent),
    billPage: () => import('./one-time/pages/one-time-bill.component').then((m) => m.SadadOneTimeBillPageComponent),
    reviewPage: () =>
      import('./one-time/pages/one-time-review.component').then((m) => m.SadadOneTimeReviewPageComponent),
    paymentConfirmation: () =>
      import('./one-time/pages/one-time-result.component').then((m) => m.SadadOneTimeConfirmationComponent),
  },
});

export const mobilesJourney = journey(privateSADADMobilePage, {
  flow: () => import('./mobiles/mobiles.flow').then((m) => m.PrivateSadadMobileFlow),
  texts,
  pages: {
    mobilePage: () => import('./mobiles/pages/mobile-dashboard.component').then((m) => m.SadadMobileDashboardComponent),
  },
});

/**
 * Uses the page keys `review` and `addSuccess` just as `addBillerJourney` does, but with
 * components of its own, so a key has a meaning only within its journey.
 */
export const addMobileJourney = journey(privateAddMobile, {
  flow: () => import('./add-mobile/add-mobile.flow').then((m) => m.PrivateAddMobileFlow),
  texts,
  pages: {
    addMobile: () => import('./add-mobile/pages/add-mobile.component').then((m) => m.AddMobileComponent),
    review: () => import('./add-mobile/pages/add-mobile-review.component').then((m) => m.AddMobileReviewComponent),
    addSuccess: () =>
      import('./add-mobile/pages/add-mobile-success.component').then((m) => m.AddMobileSuccessComponent),
  },
});

/**
 * Each page key here has a handler in `PrivateSadadRechargeFlow` that is named after it, such as
 * `reviewPaymentProcess` for `reviewPayment`. A new page needs its step name, its entry here and
 * its handler.
 */
export const rechargeJourney = journey(privateSadadRecharge, {
  flow: () => import('./recharge/recharge.flow').then((m) => m.PrivateSadadRechargeFlow),
  texts,
  pages: {
    selectedAccounts: () =>
      import('./recharge/pages/recharge-amounts.component').then((m) => m.RechargeSelectedAccountsViewComponent),
    reviewPayment: () =>
      import('./recharge/pages/recharge-review.component').then((m) => m.RechargeReviewPaymentViewComponent),
    paymentSuccess: () =>
      import('./recharge/pages/recharge-success.component').then((m) => m.RechargePaymentSuccessComponent),
    paymentFail: () => import('./recharge/pages/recharge-failure.component').then((m) => m.PaymentFailComponent),
  },
});
