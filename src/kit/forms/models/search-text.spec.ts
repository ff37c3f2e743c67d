/*
 * Checks which texts a search finds and how a text is cut around its matches, with Arabic
 * spellings, other digits and written sums.
 */
import { cutAtMatches, includesText } from './search-text';

describe('a search', () => {
  // "05" is not found in "250.00", since a leading zero rules out the comparison as a sum, but
  // "1,205.00" holds it literally.
  it.each([
    ['الإمارات العربية المتحدة', 'الامارات', true],
    ['أبها', 'ابها', true],
    ['مكة العزيزية', 'مكه العزيزيه', true],
    ['مستشفى الملك', 'مستشفي', true],
    ['محمّد', 'محـمد', true],
    ['رقم ٤٠١٢', '4012', true],
    ['Türkiye', 'TURK', true],
    ['0000\u00a00160', '0 01', true],
    ['1,250.00', '1250', true],
    ['1,250.00', '1,250.00 SAR', true],
    ['1,250.00', '\u200f1,250.00\u00a0ر.س\u200f', true],
    ['1,250.00', '1250.', true],
    ['0.05', '٫٠٥', true],
    ['250.00', '05', false],
    ['1,205.00', '05', true],
    ['250.00', '5.', false],
    ['Flat 4', 'Oman 4', false],
    ['Oman', ' oman', false],
    [undefined, 'oman', false],
  ])('finds in "%s" the text "%s": %s', (text, typed, isFound) => expect(includesText(text, typed)).toBe(isFound));

  // Pieces at odd indexes are matches, so a match at the start leaves an empty piece before it.
  // "½" becomes three characters when compared, yet the cuts must fit the original text.
  it.each([
    ['دولة الإمارات', ['الامارات'], ['دولة ', 'الإمارات', '']],
    ['محمّد علي', ['محمد'], ['', 'محمّد', ' علي']],
    ['½ (kg) KG', ['kg', '(kg'], ['½ ', '(kg', ') ', 'KG', '']],
    ['Oman', [''], ['Oman']],
  ])('cuts "%s" at %o', (text, typed, pieces) => expect(cutAtMatches(text, typed)).toEqual(pieces));
});
