/** A criterion that was left empty lets everything pass. */
export const fitsCriterion = (asked: unknown, value: unknown): boolean => !asked || String(asked) === String(value);

/** Whether a day, or a moment of it, lies in a period whose ends may be open. */
export const isInPeriod = (
  time: string,
  period?: { dateFrom?: string | null; dateTo?: string | null } | null,
): boolean => time.slice(0, 10) >= (period?.dateFrom ?? '') && time.slice(0, 10) <= (period?.dateTo ?? '9999');
