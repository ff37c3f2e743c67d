/**
 * Picks an area's icon by its code, with a general one for codes that are missing or not listed.
 */
const icons: Partial<Record<string, string>> = {
  ACCOUNTS: 'wallet',
  CARDS: 'card',
  DIGITAL: 'mobile',
  TRANSFERS: 'transfer',
};

export const iconOfArea = (code = ''): string => icons[code] ?? 'lifepreserver';
