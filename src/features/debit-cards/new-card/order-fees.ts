import type { Account } from '#api/records/accounts/account';
import type { CardFee, DeliveryFee } from '#api/records/debit-cards/issuance';
import { amountOf, covers, readAmount, sumOf } from '#shared/money/money';
import type { DetailRow } from '#shared/rows/detail-rows.component';

/** A plastic card is only ordered from an account that holds this much, in whatever currency. */
export const LEAST_BALANCE_FOR_PLASTIC = 100;
export const LEAST_BALANCE_FOR_PREPAID = 300;

export const holdsAtLeast = (account: Account | undefined, least: number): boolean =>
  covers(account?.balance?.value, least);

/** The fees of a prepaid card are fixed texts. */
export const prepaidFeeRows: readonly DetailRow[] = [
  {
    label: 'private.newDebitCard.reviewDetails.inputs.cardsFees',
    valueKey: 'private.newDebitCard.reviewDetails.inputs.cardsFeesPrepaid',
  },
  {
    label: 'private.newDebitCard.reviewDetails.inputs.vat',
    valueKey: 'private.newDebitCard.reviewDetails.inputs.vatPrepaid',
  },
  {
    id: 'total',
    label: 'private.newDebitCard.reviewDetails.inputs.total',
    valueKey: 'private.newDebitCard.reviewDetails.inputs.totalPrepaid',
    isTotal: true,
  },
];

/** The bank writes a fee as a number or as a text. */
export function debitFeeRows(card: CardFee, delivery?: DeliveryFee): DetailRow[] {
  const fees = [
    { label: 'private.newDebitCard.reviewDetails.inputs.cardsFees', fee: readAmount(card.cardFee as string) },
    { label: 'private.newDebitCard.reviewDetails.inputs.vat', fee: readAmount(card.vat as string) },
    {
      label: 'private.cardDelivery.reviewDetails.inputs.deliveryFee',
      fee: readAmount(delivery?.deliveryFee as string),
    },
    { label: 'private.cardDelivery.reviewDetails.inputs.deliveryVat', fee: readAmount(delivery?.vat as string) },
  ];
  return [
    ...fees.map(({ label, fee }) => ({ label, value: fee === undefined ? null : amountOf(fee) })),
    {
      id: 'total',
      label: 'private.newDebitCard.reviewDetails.inputs.total',
      value: amountOf(sumOf(fees.map(({ fee }) => fee))),
      isTotal: true,
    },
  ];
}
