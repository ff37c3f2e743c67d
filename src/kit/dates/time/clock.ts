import { QuiMeridiem, QuiTimeFormat } from '#kit/forms/models/time-field.models';

import { QuiTime, QuiTimeStruct } from '../values/time';

/** What the customer calls the halves of the day. */
export type MeridiemNames = Record<QuiMeridiem, string>;

export const getMeridiem = ({ hour }: { hour: number }): QuiMeridiem => (hour < 12 ? 'AM' : 'PM');

/** 12 AM is the hour 0, 3 PM the hour 15. */
export const toHour24 = (hour: number, meridiem: QuiMeridiem): number => (hour % 12) + (meridiem === 'PM' ? 12 : 0);

/** The hour as a clock with two halves shows it: 12 instead of 0. */
export const toHour12 = (hour: number): number => hour % 12 || 12;

/** "14:30", or "2:30 PM" with twelve hours. The meridiem of the field wins over the one that the hour implies. */
export function writeTime(
  time: QuiTime,
  format: QuiTimeFormat,
  meridiem: QuiMeridiem | undefined,
  names: MeridiemNames,
): string {
  if (format !== '12-hour') return time.toString();
  const shown = time.hour > 12 ? 'PM' : (meridiem ?? (time.hour === 0 ? undefined : getMeridiem(time)));
  return createTime(toHour12(time.hour), time.minutes).toString(shown && names[shown]);
}

/** Reads a time that was kept with twelve hours and a meridiem as one of 24 hours. */
export function readAs24Hours(time: QuiTime, meridiem: QuiMeridiem | undefined): QuiTime {
  const isMidnight = time.hour === 12 && meridiem === 'AM';
  return isMidnight || meridiem === 'PM' ? createTime(toHour24(time.hour, meridiem), time.minutes) : time;
}

export const createTime = (hour: number, minutes: number): QuiTime => new QuiTime(new QuiTimeStruct(hour, minutes));
