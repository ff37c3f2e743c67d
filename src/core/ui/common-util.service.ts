import { Injectable } from '@angular/core';

import { Amount } from '#api/records/common/amount';

import { readDate, readDateIn, writeDate } from './date-text';

type PlainObject = Record<string, unknown>;

/** Small conversions that facades and screens share. */
@Injectable({ providedIn: 'root' })
export class CommonUtil {
  /** A copy without the properties that hold nothing, except for those under `keysToKeep`. */
  removeNullProperties<T extends object>(object: T, keysToKeep: readonly string[] = []): Partial<T> {
    const kept: PlainObject = {};
    for (const key in object) {
      if (object[key] != null || keysToKeep.includes(key)) kept[key] = object[key];
    }
    return kept as Partial<T>;
  }

  /** A record as its JSON, a list with each element converted so, anything else as it is. */
  getDeserializedModel(value: unknown): unknown {
    if (Array.isArray(value)) return value.map((element) => this.getDeserializedModel(element));
    return hasJson(value) ? value.json() : value;
  }

  /** A deep copy with the records among its properties, and in lists there, as JSON. */
  deserializeModelObjProps(object: object): PlainObject {
    const copied = Object.entries(object).map(([key, value]) => [key, copy(this.getDeserializedModel(value))]);
    return Object.fromEntries(copied);
  }

  /** The Base64 body of a PEM key in one line. */
  sanitizePublicKey(key: string): string {
    return key.replace(/-{5}\D+?-{5}/g, '').replace(/\r\n|\n|\r/g, '');
  }

  /** A date in a pattern such as "DD/MM/YYYY" (see `writeDate`); nothing gives the empty text. */
  getFormattedDate(value: string | Date | null | undefined, format: string): string {
    return value ? writeDate(readDate(value), format) : '';
  }

  /** The month counts from 0. */
  createDate(year: number, month: number, day: number, format: string): string {
    return writeDate({ year, month: month + 1, day, hours: 0, minutes: 0, seconds: 0 }, format);
  }

  getFormattedDateWithNonStandardFormat(
    text: string | null | undefined,
    inputFormat: string,
    outputFormat: string,
  ): string {
    return text ? writeDate(readDateIn(text, inputFormat), outputFormat) : '';
  }

  /** Such as "Friday, March 5th 2021". */
  getDateFromXDaysAheadFromToday(days: number): string {
    const date = new Date();
    date.setDate(date.getDate() + days);
    return this.getFormattedDate(date, 'dddd, MMMM Do YYYY');
  }

  /** A copy in which the numbers under these keys are amounts in riyals; null without an object. */
  convertObjectParamsFromNumberToAmount(
    object: object | null | undefined,
    keys: readonly string[],
  ): PlainObject | null {
    if (!object) return null;
    const values: PlainObject = { ...object };
    for (const key of keys) values[key] = new Amount({ value: values[key] as number, currency: 'SAR' });
    return values;
  }
}

function hasJson(value: unknown): value is { json(): unknown } {
  return typeof (value as { json?: unknown } | null | undefined)?.json === 'function';
}

/** Copies lists and plain objects; records and other instances inside them stay the same. */
function copy(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(copy);
  if (!value || Object.getPrototypeOf(value) !== Object.prototype) return value;
  return Object.fromEntries(Object.entries(value).map(([key, member]) => [key, copy(member)]));
}
