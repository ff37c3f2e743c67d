/** The 32 punctuation characters of ASCII: a word that begins with one, such as "(Bills)", is no part of a name. */
const PUNCTUATION = /^[!-/:-@[-`{-~]/;
/** Without it most Arabic names would have the same initial. */
const ARABIC_ARTICLE = /^ال(?=..)/;
const ARABIC_LETTER = /^\p{Script=Arabic}/u;

/**
 * The first letters of the words of a name, or of its only word; of an Arabic name only the first. Two blanks in a row
 * count as an empty word.
 */
export function initialsOf(fullName: string | null | undefined, count: number | null | undefined): string {
  if (!fullName || !count) return '';
  const words = fullName
    .split(' ')
    .filter((word) => !PUNCTUATION.test(word))
    .map((word) => word.replace(ARABIC_ARTICLE, ''));
  const letters = words.length === 1 ? [...words[0]] : words.map((word) => [...word][0] ?? '');
  // Two Arabic letters join, and may read as a word that nobody wants beside a name.
  return ARABIC_LETTER.test(letters[0] ?? '') ? letters[0] : letters.slice(0, count).join('');
}
