import type { KioskPickUp } from '#shared/cards/order/card-result.component';

export const kioskPickUp = (isCreditFamily: boolean, referenceNumber: string | undefined): KioskPickUp => ({
  referenceNumber,
  noticeTitle: isCreditFamily
    ? 'private.newDebitCard.notification.prepaidTitle'
    : 'private.newDebitCard.notification.debitTitle',
});
