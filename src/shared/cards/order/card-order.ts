import { ErrorHandler, inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import type { DeliveryAddress } from '#api/records/credit-cards/delivery';
import type { EmbossedNameResponse } from '#api/records/debit-cards/issuance';
import { errorBody } from '#core/http/response';
import { NotificationService } from '#core/ui/notification.service';
import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';
import { QuiFormModel } from '#kit/forms/models/form.model';

import { TermsValidator } from '../../forms/app-validators';
import type { DetailRow } from '../../rows/detail-rows.component';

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

/** Only a customer with a middle name has a choice. */
export function nameOptionsOf({
  embossedName = '',
  embossedNameWithInitial = '',
  embossedNameWithMiddleName = '',
}: Proposals): CardNameFormatOption[] {
  const options: CardNameFormatOption[] = [
    { value: embossedName, type: 'EMBOSSED' },
    { value: embossedNameWithInitial, type: 'INITIAL' },
    { value: embossedNameWithMiddleName, type: 'FULL' },
  ];
  return options.slice(0, embossedNameWithMiddleName ? undefined : 1).filter(({ value }) => value);
}

/** Street, district and town, without the parts that are missing. */
export function addressLines(address: DeliveryAddress | undefined): string[] {
  const { buildingNumber, streetName, neighborhood, city, postalCode } = address ?? {};
  return [[streetName], [neighborhood, buildingNumber], [city, postalCode]]
    .map((parts) => parts.filter(Boolean).join(', '))
    .filter(Boolean);
}

/** The row of a review that says where the card goes. */
export function deliveryRow(
  label: string,
  delivery: CardDelivery | undefined,
  address?: DeliveryAddress,
  kioskText = 'private.newDebitCard.reviewDetails.inputs.deliveryKiosk',
): DetailRow {
  if (delivery === CardDelivery.Kiosk) return { id: 'delivery', label, valueKey: kioskText };
  const [value, ...rest] = addressLines(delivery && address);
  return { id: 'delivery', label, value, note: rest.join(', ') };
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

/** The box under an order. */
export class CardTermsFormModel extends QuiFormModel {
  readonly termsAndConditions = new QuiCheckboxFieldModel({ validators: [TermsValidator] });

  constructor() {
    super();
    this.init();
  }
}
