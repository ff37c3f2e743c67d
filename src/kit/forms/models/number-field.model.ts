/*
 * Keeps a numeric value while its control holds text. Values go out through `toControl` as plain
 * digits and come back through `fromControl`, and `toNumber` settles what counts as a number both
 * there and in the settings. The limits live in one signal, from which `getOwnValidators` builds
 * the field's checks.
 */
import { signal } from '@angular/core';

import { Followed } from './announcing-model';
import { QuiEntryFieldModel, QuiEntryFieldModelParams } from './described-field.model';
import { toDecimalText } from './number-text';
import { QuiValidators } from './qui-validators';
import { QuiValidatorEntry, toValidatorEntries } from './validation';

export interface QuiNumberFieldModelParams extends QuiEntryFieldModelParams<number | undefined> {
  currency?: Followed<string>;
  /** How many decimals the field takes. */
  decimals?: Followed<number>;
  minNumber?: number;
  maxNumber?: number;
}

/**
 * The empty string is sorted out first because `Number('')` is 0, which would turn an empty field
 * into a zero. "12.50" gives 12.5 and "abc" gives undefined.
 */
const toNumber = (value: unknown): number | undefined =>
  value === null || value === undefined || value === '' || Number.isNaN(Number(value)) ? undefined : Number(value);

/** A number or an amount; `value` is undefined while nothing, or no number, is entered. Its control holds the digits. */
export class QuiNumberFieldModel extends QuiEntryFieldModel<number | undefined> {
  private readonly currencyText = signal('');
  private readonly decimalPlaces = signal(0);
  private readonly limits = signal<{ min?: number; max?: number }>({});

  constructor(params: QuiNumberFieldModelParams = {}) {
    super(params);
    this.follow(params.currency, this.currencyText);
    this.follow(params.decimals, this.decimalPlaces);
    this.limits.set({ min: toNumber(params.minNumber), max: toNumber(params.maxNumber) });
  }

  get currency(): string {
    return this.currencyText();
  }
  set currency(currency: string) {
    this.change(this.currencyText, currency);
  }

  /** Anything but a number leaves it as it is. */
  get decimals(): number {
    // `follow` gets the signal itself and not the setter, so what it holds is read through
    // `toNumber` again, with 0 as the fallback.
    return toNumber(this.decimalPlaces()) ?? 0;
  }
  set decimals(decimals: number) {
    this.change(this.decimalPlaces, toNumber(decimals) ?? this.decimals);
  }

  /** Anything but a number removes the limit. */
  get minNumber(): number | undefined {
    return this.limits().min;
  }
  set minNumber(min: number | null | undefined) {
    // The spread keeps the other limit. The signal is set before `refreshChecks`, so that checks
    // built from then on see the new limit.
    this.limits.update((limits) => ({ ...limits, min: toNumber(min) }));
    this.refreshChecks();
  }

  get maxNumber(): number | undefined {
    return this.limits().max;
  }
  set maxNumber(max: number | null | undefined) {
    this.limits.update((limits) => ({ ...limits, max: toNumber(max) }));
    this.refreshChecks();
  }

  protected get emptyValue(): undefined {
    return undefined;
  }

  protected override toControl(value: number | undefined): string {
    return typeof value === 'number' ? toDecimalText(value) : (value ?? '');
  }
  protected override fromControl(value: unknown): number | undefined {
    return toNumber(value);
  }

  protected override getOwnValidators(): readonly QuiValidatorEntry[] {
    const { min, max } = this.limits();
    // `amount` applies with or without limits and takes no minus sign. Comparing with undefined
    // keeps a limit of 0 in force.
    return toValidatorEntries([
      QuiValidators.amount,
      ...(min === undefined ? [] : [QuiValidators.minNumber(min)]),
      ...(max === undefined ? [] : [QuiValidators.maxNumber(max)]),
    ]);
  }
}
