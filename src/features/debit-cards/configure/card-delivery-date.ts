const DAYS_TO_CONFIGURE = 5;
const endings: Record<string, string> = { one: 'st', two: 'nd', few: 'rd', other: 'th' };

/** The day by which a card that is ordered `today` is set up: "Thursday, December 24th 2026". */
export function getCardDeliveryDate(today: Date, language: string | null): string {
  const day = new Date(today.getFullYear(), today.getMonth(), today.getDate() + DAYS_TO_CONFIGURE);
  if (language === 'ar') return day.toLocaleDateString('ar-u-ca-gregory-nu-latn', { dateStyle: 'full' });
  const [weekday, month] = [{ weekday: 'long' } as const, { month: 'long' } as const].map((part) =>
    day.toLocaleDateString('en', part),
  );
  const ending = endings[new Intl.PluralRules('en', { type: 'ordinal' }).select(day.getDate())];
  return `${weekday}, ${month} ${day.getDate()}${ending} ${day.getFullYear()}`;
}
