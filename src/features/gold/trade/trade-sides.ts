/*
 * Describes the two directions of a gold trade as two constant objects of one shape, handed to the
 * shared screens through an injection token. The screens never ask whether they buy or sell: they
 * inject the facade class named here, show the texts, send the events and read the total through
 * totalOf. A difference between the directions therefore belongs in these objects.
 */
import { InjectionToken, type Type } from '@angular/core';

import type { Amount } from '#api/records/common/amount';
import type { OwnTransfer } from '#api/records/transfers/transfer';
import { FlowEvents } from '#core/flows/flow-events';
import type { EventOf } from '#core/flows/journey';

import { sellGold } from '../gold.flow-names';
import { BuyGoldFacade, type GoldTradeFacade, SellGoldFacade } from './gold-trade.facade';

/**
 * Also defines the type of the texts for both sides. A key added here must be added to the selling
 * texts too, or they no longer compile.
 */
const buyingTexts = {
  heading: 'private.buyGold.mainView.send',
  limitUsed: 'private.buyGold.mainView.dailyLimitUsed',
  limitRemaining: 'private.buyGold.mainView.dailyLimitRemaining',
  closedTitle: 'private.buyGold.tradeLimitation.title',
  closedSubtitle: 'private.buyGold.tradeLimitation.subtitle',
  understood: 'private.buyGold.common.buttons.iUnderstand',
  infoTitle: 'private.buyGold.buyGoldInfoHub.title',
  info: [
    { text: 'private.buyGold.buyGoldInfoHub.info1' },
    { text: 'private.buyGold.buyGoldInfoHub.info2' },
    { text: 'private.buyGold.buyGoldInfoHub.info3' },
  ],
  reviewTitle: 'private.buyGold.buyGoldReview.title',
  reviewSubtitle: 'private.buyGold.buyGoldReview.subtitle',
  amount: 'private.buyGold.buyGoldReview.labels.amount',
  fees: 'private.buyGold.buyGoldReview.labels.totalFees',
  vat: 'private.buyGold.buyGoldReview.labels.vat',
  total: 'private.buyGold.buyGoldReview.labels.totalCost',
  rate: 'private.buyGold.buyGoldReview.labels.exchangeRate',
  confirm: 'private.buyGold.buyGoldReview.actions.confirm',
  doneTitle: 'private.buyGold.buyGoldSuccess.title',
  doneSubtitle: 'private.buyGold.buyGoldSuccess.subtitle',
};

/** All that tells buying from selling. */
export interface TradeSide {
  readonly facade: Type<GoldTradeFacade>;
  readonly texts: typeof buyingTexts;
  /**
   * The event that each successful step sends. The flow of the same direction must answer to
   * exactly these: buying sends the general Next and Confirm, selling sends the name of the step
   * to go to.
   */
  readonly events: Readonly<Record<'quoted' | 'confirmed', EventOf<typeof sellGold>>>;
  /** What leaves the linked account, or arrives there. */
  readonly totalOf: (transfer: OwnTransfer) => Amount | undefined;
  /**
   * The type lets only names ending in .pdf through, as the receipt is shared under this name.
   */
  readonly receiptName: `${string}.pdf`;
}

export const TRADE_SIDE = new InjectionToken<TradeSide>('trade side');

export const buying: TradeSide = {
  facade: BuyGoldFacade,
  texts: buyingTexts,
  events: { quoted: FlowEvents.Next, confirmed: FlowEvents.Confirm },
  // The total of a purchase is a field of its own beside the converted price. When they differ,
  // say a price of 5000 and a total of 5025, the trade rows note the price next to the weight.
  totalOf: ({ totalAmount }) => totalAmount,
  receiptName: 'buy-gold-transfer.pdf',
};

export const selling: TradeSide = {
  facade: SellGoldFacade,
  texts: {
    heading: 'private.sellGold.sellGoldAmount.sellGold',
    limitUsed: 'private.sellGold.sellGoldAmount.dailyLimitUsed',
    limitRemaining: 'private.sellGold.sellGoldAmount.dailyLimitRemaining',
    closedTitle: 'private.sellGold.dailyTradeLimitation.title',
    closedSubtitle: 'private.sellGold.dailyTradeLimitation.subtitle',
    understood: 'private.sellGold.sellGoldAmount.iUnderstand',
    infoTitle: 'private.sellGold.sellGoldAmount.sellingGold',
    info: [
      { text: 'private.sellGold.sellGoldAmount.sellGoldInfo1' },
      { text: 'private.sellGold.sellGoldAmount.sellGoldInfo2' },
      { text: 'private.sellGold.sellGoldAmount.sellGoldInfo3' },
    ],
    reviewTitle: 'private.sellGold.sellGoldReview.title',
    reviewSubtitle: 'private.sellGold.sellGoldReview.subtitle',
    amount: 'private.sellGold.sellGoldReview.amount',
    fees: 'private.sellGold.sellGoldReview.totalFees',
    vat: 'private.sellGold.sellGoldReview.vat',
    total: 'private.sellGold.sellGoldReview.totalCost',
    rate: 'private.sellGold.sellGoldAmount.exchangeRate',
    confirm: 'private.sellGold.sellGoldReview.confirm',
    doneTitle: 'private.sellGold.sellGoldReceipt.title',
    doneSubtitle: 'private.sellGold.sellGoldReceipt.subtitle',
  },
  events: {
    quoted: sellGold.steps.sellGoldReview,
    confirmed: sellGold.steps.sellGoldReceipt,
  },
  // The total of a sale is the converted amount itself. The trade rows compare price and total,
  // find them equal and leave the note out.
  totalOf: ({ crossCurrencyDeal }) => crossCurrencyDeal?.convertedAmount,
  receiptName: 'sell-gold-receipt.pdf',
};
