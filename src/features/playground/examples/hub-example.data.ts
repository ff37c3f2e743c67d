/** The order of the currencies and categories in the lists, which repeat it. */
const currencyCodes = ['SAR', 'BHD', 'CAD', 'CHF', 'ERN', 'GBP'];
/**
 * The name becomes the end of a translation key, both in hubTextKeys and in createCategories, so a
 * category added here also needs a text under playground.hub.
 */
const categoryKinds = [
  { name: 'education', icon: 'book-fill' },
  { name: 'finance', icon: 'card-fill' },
  { name: 'government', icon: 'building-columns-fill' },
  { name: 'technology', icon: 'play-rectangle-fill' },
  { name: 'telecom', icon: 'lightbulb-fill' },
  { name: 'transport', icon: 'cars-fill' },
];

/**
 * Repeats the list as a whole and not item by item: a, b taken twice gives a, b, a, b. The copies
 * share their item objects, so the callers map them to new ones.
 */
const repeat = <T>(list: readonly T[], times: number): T[] => Array.from({ length: times }, () => list).flat();
/**
 * Index 0 with the prefix curr gives curr001. The position makes the id unique, because the codes
 * and names occur more than once.
 */
const createId = (prefix: string, index: number): string => `${prefix}${String(index + 1).padStart(3, '0')}`;

export interface SampleCurrency {
  id: string;
  image: string;
  currency: string;
  currencyName: string;
}

export interface SampleCategory {
  id: string;
  icon: string;
  /** Markup: the letters that a search has found are marked. */
  name: string;
}

type Texts = Record<string, string>;

/**
 * Six codes taken three times give 18 entries, curr001 to curr018. The image path keeps the code
 * in capitals, while the text key uses lower case as in hubTextKeys.
 */
export const createCurrencies = (texts: Texts): SampleCurrency[] =>
  repeat(currencyCodes, 3).map((currency, index) => ({
    id: createId('curr', index),
    image: `assets/images/flags/${currency}.png`,
    currency,
    currencyName: texts[`playground.hub.${currency.toLowerCase()}`],
  }));

/**
 * Numbers start at 0, so the ids run from ha-0 to ha-49, and the callback gets the same number as
 * the id.
 */
export const createTransactionTypes = (type: (number: number) => string) =>
  Array.from({ length: 50 }, (_, number) => ({ id: `ha-${number}`, description: type(number) }));

export const createCategories = (texts: Texts): SampleCategory[] =>
  repeat(categoryKinds, 2).map(({ name, icon }, index) => {
    // slice below throws if this text is undefined, so texts must hold the keys from hubTextKeys.
    const text = texts[`playground.hub.${name}`];
    const marked = `<span class="highlight">${text.slice(0, 3)}</span>${text.slice(3)}`;
    // Only the first of the 12 entries is marked: for the text Education, Edu is highlighted and
    // cation follows plain.
    return { id: createId('cat', index), icon, name: index === 0 ? marked : text };
  });

/**
 * Built from the same two lists as the entries, so the requested texts and the looked-up keys stay
 * in step, for example playground.hub.sar and playground.hub.education.
 */
export const hubTextKeys = [
  ...currencyCodes.map((code) => code.toLowerCase()),
  ...categoryKinds.map(({ name }) => name),
].map((name) => `playground.hub.${name}`);
