import type { QuiValidatorEntry, QuiValidatorFunction } from '#kit/forms/models/validation';

/** A check that reports under its `name`. An empty field passes: only `required` minds it. */
export const check = <Value = string>(
  name: string,
  passes: (value: Value) => boolean,
  error: unknown = true,
): QuiValidatorFunction => ({
  name,
  validatorFn: ({ value }) => (!value || passes(value) ? null : { [name]: error }),
});

/** Such a check with the key of its message. */
export const fieldRule = <Value = string>(
  name: string,
  message: string,
  passes: (value: Value) => boolean,
): QuiValidatorEntry => ({ type: 'error', customResourceKey: message, function: check(name, passes) });

/** The rule of a number field, whose control holds the digits as a text. */
export const numberRule = (name: string, message: string, passes: (value: number) => boolean): QuiValidatorEntry =>
  fieldRule(name, message, (digits) => passes(Number(digits)));

/** A line of the checklist under a new user name or password, open as long as the field is empty. */
export const listed = (name: string, message: string, passes: (text: string) => boolean): QuiValidatorEntry => ({
  type: 'success',
  customResourceKey: message,
  function: { name, validatorFn: ({ value }) => (passes(value ?? '') ? null : { [name]: true }) },
});
