import { QuiValidators } from '#kit/forms/models/qui-validators';
import type { QuiValidatorEntry } from '#kit/forms/models/validation';

const check = (name: string, message: string, passes: (text: string) => boolean): QuiValidatorEntry => ({
  type: 'error',
  customResourceKey: message,
  function: { name, validatorFn: ({ value }) => (passes(String(value ?? '')) ? null : { [name]: true }) },
});

export const exactly = (length: number, name: string, message: string): QuiValidatorEntry =>
  check(name, message, (text) => text.length === length);

export const oneTo = (length: number, name: string, message: string): QuiValidatorEntry =>
  check(name, message, (text) => text.length > 0 && text.length <= length);

/** `required` with a message that names the field. */
export const present = (message: string): QuiValidatorEntry => ({
  type: 'error',
  customResourceKey: message,
  function: QuiValidators.required,
});
