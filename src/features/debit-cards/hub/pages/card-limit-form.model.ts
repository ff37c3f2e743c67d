import { inject } from '@angular/core';

import type { Amount } from '#api/records/common/amount';
import type { DebitCard } from '#api/records/debit-cards/card';
import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiNumberFieldModel } from '#kit/forms/models/number-field.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { translated } from '#kit/forms/models/translated';
import { RIYAL } from '#shared/money/money';
import { Wording } from '#shared/wording/wording';

const HIGHEST_LIMIT = 200_000;

const limitField = (id: string, label: string, limit: Amount | undefined) =>
  new QuiNumberFieldModel({
    id,
    label: translated(label),
    defaultValue: limit?.value,
    currency: inject(Wording).unit(limit?.currency ?? RIYAL),
    decimals: 2,
    maxNumber: HIGHEST_LIMIT,
    validators: [QuiValidators.required],
  });

export class CardLimitFormModel extends QuiFormModel {
  readonly spendingLimit: QuiNumberFieldModel;
  readonly posECommerceLimit: QuiNumberFieldModel;
  readonly eCommerce: QuiCheckboxFieldModel;
  readonly eCommerceLimit: QuiCheckboxFieldModel;

  constructor({ posTransactionLimit, ecommerceLimit, ecommerceStatus }: DebitCard) {
    super();
    this.spendingLimit = limitField(
      'spendingLimit',
      'private.debitCard.cardLimit.fields.spendingLimit',
      posTransactionLimit,
    );
    this.posECommerceLimit = limitField(
      'posECommerceLimit',
      'private.debitCard.cardLimit.fields.pos_eCommerce_limit',
      ecommerceLimit,
    );
    this.eCommerce = new QuiCheckboxFieldModel({
      id: 'eCommerce',
      label: translated('private.debitCard.cardLimit.fields.enableEcommerce'),
      defaultValue: !!ecommerceStatus,
    });
    this.eCommerceLimit = new QuiCheckboxFieldModel({
      id: 'eCommerceLimit',
      label: translated('private.debitCard.cardLimit.fields.setLimit'),
      defaultValue: !!ecommerceLimit,
    });
    this.init();
  }
}
