/*
 * Gathers the translation keys that the delivery pages hand to components and helpers shared with
 * other card orders. The values are keys and not wording, so each needs an entry in the English
 * and Arabic texts.
 */
import type { CardResultTexts } from '#shared/cards/order/card-result.component';

import type { OrderTexts } from '../new-card/order-texts';

/**
 * The review page passes the fees part on for debit and other cards alike, so it carries both sets
 * of labels. The success page uses the receipt part, and gives the whole object to kioskPickUp.
 */
export const deliveryTexts: OrderTexts = {
  fees: {
    card: 'private.cardDelivery.reviewDetails.inputs.cardsFees',
    vat: 'private.cardDelivery.reviewDetails.inputs.vat',
    total: 'private.cardDelivery.reviewDetails.inputs.total',
    prepaidCard: 'private.cardDelivery.reviewDetails.inputs.cardsFeesPrepaid',
    prepaidVat: 'private.cardDelivery.reviewDetails.inputs.vatPrepaid',
    prepaidTotal: 'private.cardDelivery.reviewDetails.inputs.totalPrepaid',
  },
  notice: {
    debit: 'private.cardDelivery.notification.debitTitle',
    prepaid: 'private.cardDelivery.notification.prepaidTitle',
  },
  receipt: {
    status: 'private.cardDelivery.receipt.inputs.status',
    approved: 'private.cardDelivery.receipt.inputs.approved',
    balance: 'private.cardDelivery.receipt.inputs.balance',
    description: 'private.cardDelivery.receipt.inputs.description',
    descriptionValue: 'private.cardDelivery.receipt.inputs.descriptionValue',
  },
};

/**
 * Goes to the card result component on the success page.
 */
export const deliveryResultTexts: CardResultTexts = {
  kioskReference: 'private.cardDelivery.confirmation.kioskReferenceNumber',
  kioskLocations: 'private.cardDelivery.confirmation.kioskViewLocations',
  kioskNotice: 'private.cardDelivery.notification.kioskReferenceNumber',
  wallet: 'private.cardDelivery.confirmation.buttons.addToAppleWallet',
};
