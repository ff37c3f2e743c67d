import { StandingOrders } from '#api/records/transfers/standing-orders';
import { QuiDate } from '#kit/dates/values/date';
import { QuiDateService } from '#kit/dates/values/date.service';
import { enabledDayAfter, isDayEnabled, type Schedule } from '#shared/schedule/schedule';

import { dayFrom } from '../days';

/** What can be kept of an old order's dates: it starts on the next day that the bank takes, and an end that has passed is dropped. */
export function scheduleOf(
  order: StandingOrders,
  dates: QuiDateService,
  today: QuiDate = dates.createGregorianDate(),
): Partial<Schedule> {
  const allowed = (day: QuiDate) => (isDayEnabled(day) ? day : enabledDayAfter(day));
  const [start, end] = [dayFrom(order.startDate, dates), dayFrom(order.endDate, dates)];
  const transferDate = start && start.dayNumber > today.dayNumber ? allowed(start) : enabledDayAfter(today);
  return {
    transferDate,
    lastTransferDate: end && end.dayNumber > transferDate.dayNumber ? allowed(end) : undefined,
    frequency: order.frequencyCode,
    frequencyText: order.frequencyDescription,
  };
}

export const isComplete = (schedule: Partial<Schedule>): schedule is Schedule =>
  !!(schedule.transferDate && schedule.lastTransferDate && schedule.frequency);
