/*
 * Filters options by a text with one function, `search`, run on a flat list or on the items of
 * each group. The caller says which by `isGrouped`; the list itself is not inspected, and the
 * overloads tie that flag to the list's type.
 */
import { Pipe, PipeTransform } from '@angular/core';

import { includesText } from '../models/search-text';
import { QuiSearchBy } from '../models/select-field.models';
import { QuiOptionGroup } from './option-groups';

/** Narrows a list of options, or of groups, by the search text. Groups without a match go. */
@Pipe({ name: 'autocompleteFilter' })
export class QuiAutocompleteFilterPipe implements PipeTransform {
  transform<I>(list: Options<I>, text: SearchText, searchBy: QuiSearchBy<I>, isGrouped?: false): readonly I[];
  transform<I>(
    list: Options<QuiOptionGroup<I>>,
    text: SearchText,
    searchBy: QuiSearchBy<I>,
    isGrouped: true,
  ): readonly QuiOptionGroup<I>[];
  transform<I>(
    list: Options<I | QuiOptionGroup<I>>,
    text: SearchText,
    searchBy: QuiSearchBy<I>,
    isGrouped = false,
  ): readonly (I | QuiOptionGroup<I>)[] {
    // An empty text returns the very same array, without calling a `searchBy` function. A missing
    // list becomes an empty one.
    if (!list || !text) return list ?? [];
    if (!isGrouped) return search(list as readonly I[], text, searchBy);
    return (list as readonly QuiOptionGroup<I>[])
      .map(({ label, items }) => ({ label, items: search(items, text, searchBy) }))
      .filter(({ items }) => items.length);
  }
}

type Options<T> = readonly T[] | null | undefined;
type SearchText = string | null | undefined;

function search<I>(items: readonly I[], text: string, searchBy: QuiSearchBy<I>): readonly I[] {
  // The function gets the whole list and the text as typed, so case, matching and order are its
  // own affair.
  if (typeof searchBy === 'function') return searchBy(items, text);
  return items.filter((item) => includesText((item as Record<string, unknown>)[searchBy], text));
}
