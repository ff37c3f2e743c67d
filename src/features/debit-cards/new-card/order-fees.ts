import type { Account } from '#api/records/accounts/account';
import type { CardFee, DeliveryFee } from '#api/records/debit-cards/issuance';
import { amountOf, covers, readAmount, sumOf } from '#shared/money/money';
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

/** The bank writes a fee as a number or as a text. */
export function debitFeeRows(texts: OrderTexts['fees'], card: CardFee, delivery?: DeliveryFee): DetailRow[] {
  const fees = [
    { label: texts.card, fee: readAmount(card.cardFee as string) },
    { label: texts.vat, fee: readAmount(card.vat as string) },
    {
      label: 'private.cardDelivery.reviewDetails.inputs.deliveryFee',
      fee: readAmount(delivery?.deliveryFee as string),
    },
    { label: 'private.cardDelivery.reviewDetails.inputs.deliveryVat', fee: readAmount(delivery?.vat as string) },
  ];
  return [
    ...fees.map(({ label, fee }) => ({ label, value: fee === undefined ? null : amountOf(fee) })),
    { id: 'total', label: texts.total, value: amountOf(sumOf(fees.map(({ fee }) => fee))), isTotal: true },
  ];
}
