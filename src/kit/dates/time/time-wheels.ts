/*
 * Builds the linked signals behind the time wheels and rounds a time up to the next step.
 * Everything derives from one list of offered minutes of the day: the hours come from it, the
 * halves of the day depend on the selected hour, and the minutes on the hour and half together.
 * The selected time is put together from these at the end, with its hour from 0 to 23 in both
 * formats.
 */
import { computed, Signal } from '@angular/core';

import { QuiMeridiem, QuiTimeFormat } from '#kit/forms/models/time-field.models';

import { QuiTime } from '../values/time';
import { QuiWheelItem } from '../wheel/wheel.component';
import { firstItem, haveSameValues, keepSelected, range, WheelValue } from '../wheel/wheel-items';
import { createTime, getMeridiem, MeridiemNames, toHour12, toHour24 } from './clock';

/** The wheels for hour and minute, and for the half of the day where twelve hours are counted. */
export interface TimeWheels {
  /**
   * The values are 1 to 12 with twelve hours and 0 to 23 otherwise, as is selectedHour.
   */
  hours: Signal<readonly QuiWheelItem<number>[]>;
  minutes: Signal<readonly QuiWheelItem<number>[]>;
  meridiems: Signal<readonly QuiWheelItem<QuiMeridiem>[]>;
  selectedHour: WheelValue<number>;
  selectedMinute: WheelValue<number>;
  selectedMeridiem: WheelValue<QuiMeridiem>;
  /** The time on which the wheels stand. */
  selectedTime: Signal<QuiTime | undefined>;
}

export interface TimeWheelsOptions {
  format: QuiTimeFormat;
  minutesInterval: number;
  /** The time on which the wheels stand at first. */
  start: QuiTime;
  meridiem?: QuiMeridiem;
  meridiemNames: MeridiemNames;
  /** Whether a minute of the day may be chosen. An hour is on offer when one of its minutes is. */
  isOffered?: (minuteOfDay: number) => boolean;
}

const minutesOfDay = 24 * 60;

export function createTimeWheels(options: TimeWheelsOptions): TimeWheels {
  const { format, minutesInterval, start, meridiem, meridiemNames, isOffered = () => true } = options;
  const has12Hours = format === '12-hour';
  // Steps start anew in each hour because of the remainder by 60: an interval of 15 gives 0, 15,
  // 30 and 45 past every hour. Signals read inside isOffered make this list recompute.
  const offered = computed(() =>
    range(0, minutesOfDay - 1).filter((minute) => (minute % 60) % minutesInterval === 0 && isOffered(minute)),
  );
  const offeredHours = computed(() => [...new Set(offered().map((minute) => Math.floor(minute / 60)))]);

  const hours = computed(
    () => {
      // With twelve hours 3 and 15 both become 3, and the set keeps one of them. Sorting puts 12
      // last, after 11.
      const shown = has12Hours ? new Set(offeredHours().map(toHour12)) : offeredHours();
      return [...shown].sort((one, other) => one - other).map((value) => ({ value, description: String(value) }));
    },
    { equal: haveSameValues },
  );
  const selectedHour = keepSelected(hours, has12Hours ? toHour12(start.hour) : start.hour, firstItem);

  // A half is offered only if the selected hour exists in it: when 15:00 to 23:00 are on offer,
  // hour 4 leaves PM, as 16 is in the list and 4 is not.
  const meridiems = computed(
    () =>
      (['AM', 'PM'] as const)
        .filter((value) => offeredHours().includes(toHour24(selectedHour() ?? 0, value)))
        .map((value) => ({ value, description: meridiemNames[value] })),
    { equal: haveSameValues },
  );
  const selectedMeridiem = keepSelected<QuiMeridiem>(meridiems, meridiem ?? getMeridiem(start), firstItem);

  // Brings the selection back to 24 hours, so 4 with PM is 16 and 12 with AM is 0, to match the
  // hours in the offered list.
  const hour = computed(() => {
    const value = selectedHour();
    return has12Hours && typeof value === 'number' ? toHour24(value, selectedMeridiem() ?? 'AM') : value;
  });
  const minutes = computed(
    () =>
      offered()
        .filter((minute) => Math.floor(minute / 60) === hour())
        .map((minute) => ({ value: minute % 60, description: String(minute % 60).padStart(2, '0') })),
    { equal: haveSameValues },
  );
  const selectedMinute = keepSelected(minutes, start.minutes, firstItem);
  // Stays undefined while the hour or minute has no number, for instance when nothing is on offer;
  // the pickers then refuse Done.
  const selectedTime = computed(() => {
    const [hourOfDay, minute] = [hour(), selectedMinute()];
    return typeof hourOfDay === 'number' && typeof minute === 'number' ? createTime(hourOfDay, minute) : undefined;
  });

  return { hours, minutes, meridiems, selectedHour, selectedMinute, selectedMeridiem, selectedTime };
}

/** The next time on offer, and whether that is on the next day. */
export function roundUp({ hour, minutes }: QuiTime, minutesInterval: number): { time: QuiTime; isNextDay: boolean } {
  // Minutes already on a step stay: with 15, 45 remains 45, while 46 becomes 60 and moves to the
  // next hour at 0 minutes. From 23:46 that is 0:00 with isNextDay set.
  const rounded = Math.ceil(minutes / minutesInterval) * minutesInterval;
  if (rounded < 60) return { time: createTime(hour, rounded), isNextDay: false };
  return { time: createTime((hour + 1) % 24, 0), isNextDay: hour === 23 };
}
