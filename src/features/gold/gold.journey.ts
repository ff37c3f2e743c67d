/*
 * Connects the names of each gold flow with its flow class, its texts and a page for each step.
 * All of these are functions around a dynamic import, so the code behind them is loaded when they
 * are called and not along with this file. The keys under pages repeat the step names, so a
 * renamed step has to be changed in both places.
 */
import { journey } from '#core/flows/journey';

import { privateBuyGold, privateCollectGold, privateGoldAccount, sellGold } from './gold.flow-names';

/**
 * Shared by all four journeys, so a key added for one of them belongs in these same two modules.
 */
const texts = { en: () => import('./texts/en'), ar: () => import('./texts/ar') };
/**
 * Buying and selling have their flows in one module and their pages in another. A module is loaded
 * once, so the second trade finds it already there.
 */
const tradeFlows = () => import('./trade/trade.flow');
const tradePages = () => import('./trade/pages/trade.pages');

export const goldAccountJourney = journey(privateGoldAccount, {
  flow: () => import('./account/gold-account.flow').then((m) => m.PrivateGoldAccountFlow),
  texts,
  pages: {
    dashboard: () =>
      import('./account/pages/gold-account-dashboard.component').then((m) => m.GoldAccountDashboardComponent),
  },
});

export const buyGoldJourney = journey(privateBuyGold, {
  flow: () => tradeFlows().then((m) => m.PrivateBuyGoldFlow),
  texts,
  pages: {
    main: () => tradePages().then((m) => m.BuyGoldMainViewComponent),
    review: () => tradePages().then((m) => m.BuyGoldReviewComponent),
    success: () => tradePages().then((m) => m.BuyGoldSuccessComponent),
  },
});

export const sellGoldJourney = journey(sellGold, {
  flow: () => tradeFlows().then((m) => m.SellGoldFlow),
  texts,
  pages: {
    sellGoldAmount: () => tradePages().then((m) => m.SellGoldAmountViewComponent),
    sellGoldReview: () => tradePages().then((m) => m.SellGoldReviewViewComponent),
    sellGoldReceipt: () => tradePages().then((m) => m.SellGoldReceiptViewComponent),
  },
});

/**
 * Each page has a module of its own here, unlike the trades, so one step can be loaded without the
 * others.
 */
export const collectGoldJourney = journey(privateCollectGold, {
  flow: () => import('./collect/collect-gold.flow').then((m) => m.PrivateCollectGoldFlow),
  texts,
  pages: {
    apply: () => import('./collect/pages/collect-gold-apply.component').then((m) => m.CollectGoldApplyComponent),
    confirm: () => import('./collect/pages/collect-gold-confirm.component').then((m) => m.CollectGoldConfirmComponent),
    success: () => import('./collect/pages/collect-gold-success.component').then((m) => m.CollectGoldSuccessComponent),
  },
});
