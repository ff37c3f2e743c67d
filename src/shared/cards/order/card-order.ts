import { ErrorHandler, inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import type { DeliveryAddress } from '#api/records/credit-cards/delivery';
import type { EmbossedNameResponse } from '#api/records/debit-cards/issuance';
import { errorBody } from '#core/http/response';
import { NotificationService } from '#core/ui/notification.service';
import { addressParts, joinLines } from '#shared/address/address-parts';

import { TermsPurpose } from '../../reference/terms-purpose';
import type { DetailRow } from '../../rows/detail-rows.component';
import { withCommas } from '../../wording/with-commas';

export type CardPrintMethod = 'PLASTIC' | 'VIRTUAL';

/** How a plastic card reaches the customer, as the bank names it: a kiosk, the fast courier or the post. */
export const CardDelivery = { Kiosk: 'KIOSK', Courier: 'F', Post: 'S' } as const;
export type CardDelivery = (typeof CardDelivery)[keyof typeof CardDelivery];

/** A name as it would be printed. */
export interface CardNameFormatOption {
  readonly value: string;
  readonly type: 'EMBOSSED' | 'INITIAL' | 'FULL';
}

type Proposals = Pick<EmbossedNameResponse, 'embossedName' | 'embossedNameWithInitial' | 'embossedNameWithMiddleName'>;

/** The names that the bank proposes, in its order. */
export function allNameOptionsOf(proposals: Proposals): CardNameFormatOption[] {
  const options: CardNameFormatOption[] = [
    { value: proposals.embossedName ?? '', type: 'EMBOSSED' },
    { value: proposals.embossedNameWithInitial ?? '', type: 'INITIAL' },
    { value: proposals.embossedNameWithMiddleName ?? '', type: 'FULL' },
  ];
  return options.filter(({ value }) => value);
}

/** For a debit or a prepaid card, only a customer with a middle name has a choice. */
export const nameOptionsOf = (proposals: Proposals): CardNameFormatOption[] =>
  allNameOptionsOf(proposals).filter(({ type }) => type === 'EMBOSSED' || proposals.embossedNameWithMiddleName);

/** Street, district and town, without the parts that are missing. */
export const addressLines = (address: DeliveryAddress | undefined): string[] => joinLines(addressParts(address ?? {}));

/** The row of a review that says where the card goes. */
export function deliveryRow(
  label: string,
  delivery: CardDelivery | undefined,
  address?: DeliveryAddress,
  kioskText = 'private.newDebitCard.reviewDetails.inputs.deliveryKiosk',
): DetailRow {
  if (delivery === CardDelivery.Kiosk) return { id: 'delivery', label, valueKey: kioskText };
  const [value, ...rest] = addressLines(delivery && address);
  return { id: 'delivery', label, value, note: withCommas(rest) };
}

/** For `failed` of an order's `pageAction`: two refusals have words of their own. */
export function orderRefusal(
  maxCardsText = 'private.newDebitCard.reviewDetails.errors.maxNumberCards',
): (failure: unknown) => void {
  const errorHandler = inject(ErrorHandler);
  const notifications = inject(NotificationService);
  const translate = inject(TranslateService);
  return (failure) => {
    const detail = (wanted: string) => errorBody(failure).details?.find(({ code }) => code === wanted);
    const description = detail('CD020')
      ? translate.instant(maxCardsText)
      : detail('CC_APPLICATION_SIGNATURE_STATUS')?.message;
    if (description) notifications.danger({ title: translate.instant('common.error_message.business'), description });
    else errorHandler.handleError(failure);
  };
}

/** A prepaid card has terms of its own. */
export const termsPurposeOf = (isPrepaidCard: boolean) =>
  isPrepaidCard ? TermsPurpose.PREPAID_CARD : TermsPurpose.GENERIC;
