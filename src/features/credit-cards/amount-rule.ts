import type { QuiValidatorEntry } from '#kit/forms/models/validation';

/** A check of an amount field, with the key of its message. An empty field passes. */
export const amountRule = (name: string, message: string, passes: (value: number) => boolean): QuiValidatorEntry => ({
  type: 'error',
  customResourceKey: message,
  function: { name, validatorFn: ({ value }) => (!value || passes(Number(value)) ? null : { [name]: true }) },
});
