import { CharacterSet, numberGaps, toLatinDigits } from '../models/characters';

/** A text as its field keeps it, or the key of a message that says why the field stays as it was. */
export type QuiReading = { text: string; refusal?: undefined } | { text?: undefined; refusal: string };

/** How a typed or pasted text becomes the one that is kept, and how that one is shown. */
export interface QuiTextFormat {
  read(text: string): QuiReading;
  /** The kept text as it is read, such as an IBAN in groups of four. */
  show?(text: string): string;
  /** Characters that only the shown text has. */
  separators?: RegExp;
  /** Whether its keys are read together, since the shown text does not say all that was typed. */
  isNumber?: boolean;
}

/** Keeps what `clean` leaves of a text, unless that would make one number of two, such as 300400 of "300 / 400". */
export const cleanedBy =
  (
    clean: (text: string) => string,
    { gaps = numberGaps, refusal = 'qui-component.form.refused-number' }: Pick<CharacterSet, 'gaps' | 'refusal'> = {},
  ): QuiTextFormat['read'] =>
  (text) => {
    const betweenDigits = Array.from(toLatinDigits(text).matchAll(/\d(\D+)(?=\d)/g), ([, between]) => between);
    const joinsNumbers = betweenDigits.some(
      (between) => between.replace(gaps, '') && clean(`1${between}`) === clean('1'),
    );
    return joinsNumbers ? { refusal } : { text: clean(text) };
  };

/** Fills a mask such as "0000 0000": each 0 takes a digit, everything else stands as it is. */
export function fillMask(digits: string, mask: string): string {
  let used = 0;
  let shown = '';
  for (const character of mask) {
    if (used === digits.length) {
      break;
    }
    shown += character === '0' ? digits[used++] : character;
  }
  return shown + digits.slice(used);
}

/** "SA4420000001" as it is read: "SA44 2000 0001". */
export const groupByFour = (text: string): string => text.replace(/(.{4})(?=.)/g, '$1 ');
