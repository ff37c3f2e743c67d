import { Pipe, type PipeTransform } from '@angular/core';

import { escapeMarkup } from '#core/ui/markup';
import { toLatinDigits } from '#kit/forms/models/characters';

const LEAST_LETTERS = 2;

const wordsOf = (search: string | null | undefined): string[] =>
  toLatinDigits(search ?? '')
    .toLowerCase()
    .split(/\s+/)
    .filter(Boolean);

/** Whether the texts hold every typed word between them. A single letter finds nothing. */
export function holdsWords(texts: readonly (string | undefined)[], search: string): boolean {
  const held = toLatinDigits(texts.join(' ')).toLowerCase();
  return search.trim().length >= LEAST_LETTERS && wordsOf(search).every((word) => held.includes(word));
}

/** Marks every typed word. Bind the result to `innerHTML`: the marks are its only markup. */
@Pipe({ name: 'highlightWords' })
export class HighlightWordsPipe implements PipeTransform {
  transform(text: string | null | undefined, search: string | null | undefined): string {
    const literals = wordsOf(search)
      .sort((first, second) => second.length - first.length)
      .map((word) => word.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'));
    if (!literals.length) return escapeMarkup(text ?? '');
    return (text ?? '')
      .split(new RegExp(`(${literals.join('|')})`, 'i'))
      .map((part, index) => (index % 2 ? `<span class="highlight">${escapeMarkup(part)}</span>` : escapeMarkup(part)))
      .join('');
  }
}
