/*
 * Checks the search's two halves: whether texts hold all typed words, and how the matches are
 * marked.
 */
import { HighlightWordsPipe, holdsWords } from './search-words';

describe('the search', () => {
  it.each([
    ['4012 cur', true],
    ['٤٠١٢', true],
    ['current gold', false],
    ['c', false],
  ])('for "%s" finds the current account: %s', (search, isFound) => {
    // "4012 cur" succeeds because its words are found in different texts; "current gold" fails on
    // its second word.
    expect(holdsWords(['Current', undefined, '00004012'], search)).toBe(isFound);
  });

  it.each([
    ['My CARD', 'card my absent', '[My] [CARD]'],
    ['a (b*', '(b*', 'a [(b*]'],
    ['<b>x', 'b', '&#60;[b]&#62;x'],
    ['<b>x', '  ', '&#60;b&#62;x'],
  ])('marks in "%s" the words "%s"', (text, search, marked) => {
    const markup = new HighlightWordsPipe().transform(text, search);
    // Brackets replace the highlight tags to keep the rows readable, so any other markup left in
    // the result, such as an unescaped `<b>`, would fail the comparison.
    expect(markup.replaceAll('<span class="highlight">', '[').replaceAll('</span>', ']')).toBe(marked);
  });
});
