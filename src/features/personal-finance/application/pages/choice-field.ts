/*
 * Builds the dropdown and amount fields that the application's forms share, so that labels,
 * placeholders and basic rules stay alike.
 */
import type { KeyDescriptionResponse } from '#api/records/common/key-description';
import { QuiNumberFieldModel } from '#kit/forms/models/number-field.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';
import { translated } from '#kit/forms/models/translated';

import type { Words } from '../words';

/** A required choice from one of the bank's lists; its value is the key. */
export const choiceField = (words: Words, label: string) =>
  new QuiDropdownFieldModel<KeyDescriptionResponse, string>({
    label: translated(label),
    emptyText: translated(words.selectOne),
    // An entry without a description or key yields an empty string instead of undefined.
    textGetter: ({ description = '' }) => description,
    valueGetter: ({ key = '' }) => key,
    validators: [QuiValidators.required],
  });

/**
 * Allows two decimals and sets no validators; a form adds those when the amount is really needed.
 */
export const amountField = (words: Words, label: string) =>
  new QuiNumberFieldModel({
    label: translated(label),
    decimals: 2,
    placeholder: translated(words.amountPlaceholder),
    currency: translated(words.currency),
  });

/**
 * An amount of 0 is filled in and so passes "required"; the second rule turns it down.
 */
export const aboveZero = [QuiValidators.required, QuiValidators.greaterThan(0)];
