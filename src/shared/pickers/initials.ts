/** The 32 punctuation characters of ASCII: a word that begins with one, such as "(Bills)", is no part of a name. */
const PUNCTUATION = /^[!-/:-@[-`{-~]/;
/** Without it most Arabic names would have the same initial. */
const ARABIC_ARTICLE = /^ال(?=..)/;

/** The first letters of the words of a name, or of its only word. Two blanks in a row count as an empty word. */
export function initialsOf(fullName: string | null | undefined, count: number | null | undefined): string {
  if (!fullName || !count) return '';
  const words = fullName
    .split(' ')
    .filter((word) => !PUNCTUATION.test(word))
    .map((word) => word.replace(ARABIC_ARTICLE, ''));
  const letters = words.length === 1 ? [...words[0]] : words.map((word) => [...word][0] ?? '');
  return letters.slice(0, count).join('');
}
