import type { Account } from '#api/records/accounts/account';
import type { CardFee, DeliveryFee } from '#api/records/debit-cards/issuance';
import { amountOf, completeFee, covers, sumOf } from '#shared/money/money';
import type { DetailRow } from '#shared/rows/detail-rows.component';

import type { OrderTexts } from './order-texts';

/** A plastic card is only ordered from an account that holds this much, in whatever currency. */
export const LEAST_BALANCE_FOR_PLASTIC = 100;
export const LEAST_BALANCE_FOR_PREPAID = 300;

export const holdsAtLeast = (account: Account | undefined, least: number): boolean =>
  covers(account?.balance?.value, least);

/** The fees of a prepaid card are fixed texts. */
export const prepaidFeeRows = (texts: OrderTexts['fees']): DetailRow[] => [
  { label: texts.card, valueKey: texts.prepaidCard },
  { label: texts.vat, valueKey: texts.prepaidVat },
  { id: 'total', label: texts.total, valueKey: texts.prepaidTotal, isTotal: true },
];

/** The bank writes a fee as a number or as a text. The load fails without one: the order would cost it all the same. */
export function debitFeeRows(texts: OrderTexts['fees'], card: CardFee, delivery?: DeliveryFee): DetailRow[] {
  const order = completeFee({ fee: card.cardFee as string, vat: card.vat as string });
  const courier = delivery && completeFee({ fee: delivery.deliveryFee as string, vat: delivery.vat as string });
  return [
    { label: texts.card, value: order.fee },
    { label: texts.vat, value: order.vat },
    { label: 'private.cardDelivery.reviewDetails.inputs.deliveryFee', value: courier?.fee },
    { label: 'private.cardDelivery.reviewDetails.inputs.deliveryVat', value: courier?.vat },
    { id: 'total', label: texts.total, value: amountOf(sumOf([order.total, courier?.total])), isTotal: true },
  ];
}
