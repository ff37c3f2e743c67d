import { ValidatorFn } from '@angular/forms';

/** A named check. What it reports stands in the errors record under that name. */
export interface QuiValidatorFunction {
  name: string;
  validatorFn: ValidatorFn;
  params?: readonly unknown[];
  /** Names the message "qui-component.form.error-…" when it differs from the check's name. */
  resourceKey?: string;
}

/** A check with the list that tells about it: the errors, or the rules that are ticked off while the customer types. */
export interface QuiValidatorEntry {
  type: 'error' | 'success';
  function: QuiValidatorFunction;
  /** A translation key that replaces the kit's message. */
  customResourceKey?: string;
}

export type QuiValidator = QuiValidatorEntry | QuiValidatorFunction;

/** A bare check counts as an error entry. */
export function toValidatorEntries(validators: readonly QuiValidator[] = []): QuiValidatorEntry[] {
  return validators.map((item) => ('validatorFn' in item ? { type: 'error', function: item } : item));
}

export const toValidatorFns = (entries: readonly QuiValidatorEntry[]): ValidatorFn[] =>
  entries.map((entry) => entry.function.validatorFn);
