/*
 * Turns a subscription or a holding into labelled rows that end in a total. Both lists put the
 * factors first and their product last, marked with isTotal. The values are read when the function
 * is called, so a caller has to call again after the draft or the holding changes.
 */
import type { IpoCompanyRecordResponse } from '#api/records/investments/ipos';
import type { DetailRow } from '#shared/rows/detail-rows.component';

import { quantityText } from '../quantity';
import { sellTotalValue } from './ipo-sell.facade';
import type { IpoSubscribeFacade } from './ipo-subscribe.facade';

/** The factors of a subscription's price, and their product. */
export const subscriptionRows = ({ draft, ipoDetails, ipoTotalShare, subscriber }: IpoSubscribeFacade): DetailRow[] => [
  { label: 'components.ipoReviewDetails.price', value: ipoDetails?.amountShare },
  { label: 'components.ipoReviewDetails.shares', value: quantityText(draft.subShares) },
  { label: 'components.ipoReviewDetails.subscribers', value: subscriber?.noOfSubscriber },
  { id: 'total', label: 'private.ipoSubscribe.paymentDetails.totalPrice', value: ipoTotalShare, isTotal: true },
];

/**
 * Accepts a missing holding: the rows remain, with no value to show in them. For 40 shares at 25
 * the total is 1000, worked out by the same function as on the card, so both show the same figure.
 */
export const holdingRows = (holding: IpoCompanyRecordResponse | undefined): DetailRow[] => [
  { label: 'private.ipoSell.details.portfolioNumber', value: holding?.portFolioNumber },
  { label: 'private.ipoSell.details.holding', value: quantityText(holding?.quantity) },
  { label: 'private.ipoSell.details.sharePrice', value: holding?.currentValue },
  { id: 'total', label: 'private.ipoSell.details.totalValue', value: sellTotalValue(holding), isTotal: true },
];
