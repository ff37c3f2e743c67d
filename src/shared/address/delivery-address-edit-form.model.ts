/*
 * Holds the text fields of a delivery address with their labels and validators, each built by
 * `field`. The property names are those of `DeliveryAddress`, so the edit view can pass values
 * between the two without a mapping.
 */
import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import type { QuiValidator } from '#kit/forms/models/validation';

import { addressValidator } from '../forms/app-validators';

export class DeliveryAddressEditFormModel extends QuiFormModel {
  /**
   * Stays above the fields: initializers run from top to bottom, and `field` needs it.
   */
  private readonly translate = inject(TranslateService);

  readonly streetName = this.field('street_name', [QuiValidators.required, addressValidator]);
  readonly buildingNumber = this.field('building_number', [QuiValidators.required, addressValidator]);
  readonly neighborhood = this.field('neighborhood', [addressValidator]);
  /**
   * The two lengths together ask for exactly five digits, so 1234 is refused.
   */
  readonly postalCode = this.field('postal_code', [
    QuiValidators.onlyNumbers,
    QuiValidators.minLength(5),
    QuiValidators.maxLength(5),
  ]);
  readonly city = this.field('city', [QuiValidators.required, addressValidator]);

  /** In the order in which they are shown. */
  readonly shownFields = [this.streetName, this.buildingNumber, this.neighborhood, this.postalCode, this.city];

  constructor() {
    super();
    // Field initializers run only after `super()` has returned, so this is the first moment at
    // which the fields exist.
    this.init();
  }

  private field(name: string, validators: readonly QuiValidator[]): QuiTextFieldModel {
    // A stream rather than a single text, so the label follows a change of language.
    const label = this.translate.stream(`private.deliveryAddressEdit.labels.${name}`);
    return new QuiTextFieldModel({ defaultValue: '', label, validators });
  }
}
