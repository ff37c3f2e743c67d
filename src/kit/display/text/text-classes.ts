/** A listed value, or any other text: a text outside the list is allowed and simply changes nothing. */
export type Known<T extends string> = T | (string & {}) | null | undefined;

const types = ['line', 'paragraph', 'link', 'label', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6'] as const;
export type QuiTextType = (typeof types)[number];

/** The class endings that each property allows; an ending that differs from its value stands beside it. */
const endings = {
  type: types,
  // "terciary" is how screens spell it.
  color: [
    'primary',
    'secondary',
    'secondary-regular',
    'terciary',
    'quaternary',
    'quinary',
    'senary',
    'septenary',
    'octonary',
    'nonary',
    'error',
  ],
  'font-family': [
    'primary-regular',
    'primary-light',
    'primary-medium',
    'primary-semi-bold',
    'primary-bold',
    'primary-extra-bold',
    'secondary-regular',
    'secondary-light',
    'secondary-bold',
    'tertiary-regular',
    'tertiary-light',
    'quaternary-regular',
  ],
  'font-size': {
    xxxs: 'xxx-small',
    xxs: 'xx-small',
    xs: 'x-small',
    s: 'small',
    m: 'body',
    l: 'large',
    xl: 'x-large',
    xxl: 'xx-large',
    xxxl: 'xxx-large',
  },
  'font-style': ['italic', 'oblique'],
  'text-align': ['left', 'right', 'center', 'justify'],
  'font-weight': ['normal', 'light', 'bold'],
  'text-transform': ['uppercase', 'lowercase', 'capitalize'],
  'letter-spacing': { 'letterspacing-s': 'small', 'letterspacing-m': 'medium', 'letterspacing-l': 'large' },
  opacity: { 'opacity-s': 'small', 'opacity-m': 'medium', 'opacity-l': 'large' },
} satisfies Record<string, readonly string[] | Record<string, string>>;

export type QuiTextModifier = keyof typeof endings;

/** The host class of one property of a text, or nothing for a value outside its list. */
export function textClass(modifier: QuiTextModifier, value: Known<string>): string {
  const allowed: readonly string[] | Record<string, string> = endings[modifier];
  if (!value) return '';
  const ending = Array.isArray(allowed)
    ? allowed.find((known) => known === value)
    : Object.entries(allowed).find(([known]) => known === value)?.[1];
  return ending ? `qui-text--${modifier}--${ending}` : '';
}
