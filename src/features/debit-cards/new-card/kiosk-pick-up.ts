/*
 * Builds the kiosk details for the result of an order, with the notice title for a prepaid or a
 * debit card; the reference number may be undefined.
 */
import type { KioskPickUp } from '#shared/cards/order/card-result.component';

import type { OrderTexts } from './order-texts';

export const kioskPickUp = (
  { notice }: OrderTexts,
  isCreditFamily: boolean,
  referenceNumber?: string,
): KioskPickUp => ({
  referenceNumber,
  noticeTitle: isCreditFamily ? notice.prepaid : notice.debit,
});
