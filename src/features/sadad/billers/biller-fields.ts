/*
 * Two factories build the form fields for a biller and a subscriber number. Each call returns a
 * new model, so two forms never share a value through them.
 */
import { BillerBasic } from '#api/records/sadad/billers';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiAutocompleteFieldModel } from '#kit/forms/models/select-field.models';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { type QuiValidator } from '#kit/forms/models/validation';

import { nameOfBiller } from './biller-name';

/** The field of `app-select-by-group`. Its value is the biller itself: the bank gets its description as well. */
export const billerField = (emptyText: string) =>
  new QuiAutocompleteFieldModel<BillerBasic, BillerBasic>({
    id: 'biller',
    label: translated('private.addSadadBiller.common.labels.biller'),
    emptyText: translated(emptyText),
    textGetter: nameOfBiller,
    valueGetter: (biller) => biller,
    validators: [QuiValidators.required],
  });

/**
 * The caller's rules are added after the required and numbers-only checks, so they can tighten the
 * field but not replace those two.
 */
export const subscriberField = (...rules: QuiValidator[]) =>
  new QuiTextFieldModel({
    id: 'subscriberNo',
    label: translated('private.addSadadBiller.common.labels.subscriberNo'),
    validators: [QuiValidators.required, QuiValidators.onlyNumbers, ...rules],
  });
