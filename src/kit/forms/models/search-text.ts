import { readNumber } from '../typing/read-number';
import { toLatinDigits } from './characters';

/**
 * A text as a search compares it. Capital letters, accents and the kind of digits make no difference, and hardly
 * anybody types the hamza of an alif or the dots of a word's last letter.
 */
export function comparable(text: unknown): string {
  const plain = toLatinDigits(`${text ?? ''}`).toLowerCase();
  if (!/[^\0-~]/.test(plain)) return plain;
  return plain
    .normalize('NFKD')
    .replace(/[\p{M}ـ]/gu, '')
    .replaceAll('ة', 'ه')
    .replaceAll('ى', 'ي');
}

/**
 * Finds the texts that hold what was typed. A sum is found however it is written: "1250" and "1,250.00 SAR". A zero that
 * comes first or a point that comes last still counts: "05" and "5." are parts of a number, and no search for every 5.
 */
export function searchFor(typed: string): (text: unknown) => boolean {
  const wanted = comparable(typed);
  const number = /^\P{L}*\d/u.test(wanted) && !/^[^\d.٫]*0\d/.test(wanted) ? readNumber(typed) : undefined;
  const sum = number && /\d[.,٫]$/.test(wanted) ? `${number}.` : number;
  return (text) => {
    const held = comparable(text);
    return held.includes(wanted) || (!!sum && held.replaceAll(',', '').includes(sum));
  };
}

/** Whether a text holds what was typed. */
export const includesText = (text: unknown, typed: string): boolean => searchFor(typed)(text);

/** Cuts a text where it holds one of the typed texts: every second piece is a match. */
export function cutAtMatches(text: string, typed: readonly string[]): string[] {
  const wanted = typed.map(comparable).filter(Boolean);
  if (!wanted.length) return [text];
  const literals = wanted
    .sort((first, second) => second.length - first.length)
    .map((word) => word.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'));
  const letters = text.match(/\P{M}\p{M}*|^\p{M}+/gu) ?? [];
  // A letter may be longer or shorter in the text that is compared.
  const origins = letters.flatMap((letter, index) =>
    Array.from<number>({ length: comparable(letter).length }).fill(index),
  );
  const pieces: string[] = [];
  let end = 0;
  for (const { 0: match, index } of comparable(text).matchAll(new RegExp(literals.join('|'), 'g'))) {
    const [first, last] = [origins[index], origins[index + match.length - 1]];
    if (first < end) continue;
    pieces.push(letters.slice(end, first).join(''), letters.slice(first, last + 1).join(''));
    end = last + 1;
  }
  return [...pieces, letters.slice(end).join('')];
}
