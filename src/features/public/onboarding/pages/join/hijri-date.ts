/**
 * Turns a Hijri date in figures into a translated text, with the month's number leading to its
 * text key.
 */
const monthNames = [
  ...['muharram', 'safar', 'rabi_al_awwal', 'rabi_al_thani', 'jumada_al_awwal', 'jumada_al_thani'],
  ...['rajab', 'sha_ban', 'ramadan', 'shawwal', 'dhu_al_qadah', 'dhu_al_hijjah'],
];

/** Writes "1440-09-15" or "1440/09/15" as "15 Ramadan 1440 AH". */
export function formatUmmalquraDate(
  date: string | undefined,
  translate: (key: string, params?: object) => string,
): string {
  // The empty string makes identitySections() leave the row out.
  if (!date) return '';
  const [year, month, day] = date.split(date.includes('-') ? '-' : '/');
  // Number() drops leading zeros: "09" becomes 9 and picks index 8, ramadan, and day "05" becomes
  // 5.
  const text = `${Number(day)} ${translate(`common.months.hijri.${monthNames[Number(month) - 1]}`)} ${year}`;
  return translate('common.dates.hijri', { date: text });
}
