import type { Account } from '#api/records/accounts/account';
import type { CardFee, DeliveryFee } from '#api/records/debit-cards/issuance';
import { amountOf, covers, knownPrice, sumOf } from '#shared/money/money';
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

/** What is free has no VAT, also where the bank leaves it out. */
export const vatOn = <T>(fee: unknown, vat: T): T | 0 => vat || (knownPrice(fee as string) === 0 ? 0 : vat);

/** The bank writes a fee as a number or as a text. The load fails without one: the order would cost it all the same. */
export function debitFeeRows(texts: OrderTexts['fees'], card: CardFee, delivery?: DeliveryFee): DetailRow[] {
  const fees = [
    { label: texts.card, fee: card.cardFee },
    { label: texts.vat, fee: vatOn(card.cardFee, card.vat) },
    ...(delivery
      ? [
          { label: 'private.cardDelivery.reviewDetails.inputs.deliveryFee', fee: delivery.deliveryFee },
          {
            label: 'private.cardDelivery.reviewDetails.inputs.deliveryVat',
            fee: vatOn(delivery.deliveryFee, delivery.vat),
          },
        ]
      : []),
  ].map(({ label, fee }) => ({ label, value: amountOf(knownPrice(fee as string)) }));
  const total = sumOf(fees.map(({ value }) => value));
  return [...fees, { id: 'total', label: texts.total, value: amountOf(total), isTotal: true }];
}
