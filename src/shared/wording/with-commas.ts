const ARABIC_LETTER = /\p{Script=Arabic}/u;

/** "Al Olaya, 7421" or "العليا، 7421": the parts that are there, with the comma of their script. */
export function withCommas(parts: readonly (string | null | undefined)[]): string {
  const given = parts.filter(Boolean);
  return given.join(ARABIC_LETTER.test(given.join('')) ? '، ' : ', ');
}
