import { Amount } from '#api/records/common/amount';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { type QuiValidatorEntry } from '#kit/forms/models/validation';

/** The limits of an amount, each with the key of its own message. */
export const atMost = (limit: Amount | undefined, message: string): QuiValidatorEntry => ({
  type: 'error',
  customResourceKey: message,
  function: QuiValidators.maxNumber(limit?.value ?? 0),
});

export const atLeast = (limit: Amount | undefined, message: string): QuiValidatorEntry => ({
  type: 'error',
  customResourceKey: message,
  function: QuiValidators.minNumber(limit?.value ?? 0),
});
