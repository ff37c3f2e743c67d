import type { MarketReminderTimeResponse } from '#api/records/investments/ipos';

/** From when to when the market is open; nothing unless the bank names both. */
export function openingHours(hours: MarketReminderTimeResponse | undefined): { from: string; to: string } | undefined {
  const from = timeOfDay(hours?.openHour, hours?.openMin, hours?.openMeridiem);
  const to = timeOfDay(hours?.closeHour, hours?.closeMin, hours?.closeMeridiem);
  return from && to ? { from, to } : undefined;
}

/** The bank's "03", "00", "PM" as "15:00". An Arabic response may write the half of the day as "ص" or "م". */
function timeOfDay(hour = '', minutes = '', meridiem = ''): string | undefined {
  const half = /^[aص]/i.test(meridiem) ? 0 : /^[pم]/i.test(meridiem) ? 12 : undefined;
  if (!hour || !minutes || half === undefined) return undefined;
  return `${String((Number(hour) % 12) + half).padStart(2, '0')}:${minutes}`;
}
