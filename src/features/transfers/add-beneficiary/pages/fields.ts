/*
 * Builds the text fields shared by the pages that ask for a new beneficiary's details: a required
 * text with a maximum length, and a nickname that follows the same nicknameRules as the landing
 * form.
 */
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';

import { nicknameRules } from '../../beneficiaries/nickname-rules';

/** A text that must be given, up to the bank's length. */
export const requiredText = (label: string, length: number) =>
  new QuiTextFieldModel({
    label: translated(label),
    validators: [QuiValidators.required, QuiValidators.maxLength(length)],
  });

export const nicknameField = (label: string) =>
  new QuiTextFieldModel({ label: translated(label), validators: nicknameRules });
