import { signal } from '@angular/core';
import { Observable, Subject } from 'rxjs';

import { Followed } from './announcing-model';
import { QuiSelectFieldModel, QuiSelectFieldModelParams } from './option-list-field.model';

export interface QuiDropdownFieldModelParams<TItem, TValue> extends QuiSelectFieldModelParams<TItem, TValue> {
  emptyText?: Followed<string>;
  searchEmptyText?: Followed<string>;
  nullable?: boolean;
  searchable?: boolean;
}

/** A choice from a list that opens at the field. */
export class QuiDropdownFieldModel<TItem = unknown, TValue = unknown> extends QuiSelectFieldModel<TItem, TValue> {
  private readonly searches = new Subject<string>();
  /** What the customer searches for in the open list. */
  readonly searchBy$: Observable<string> = this.searches.asObservable();
  private readonly emptyTextState = signal('');
  private readonly searchEmptyTextState = signal('');
  private readonly isNullable = signal(false);
  private readonly isSearchable = signal(false);

  constructor(params: QuiDropdownFieldModelParams<TItem, TValue> = {}) {
    super(params);
    this.follow(params.emptyText, this.emptyTextState);
    this.follow(params.searchEmptyText, this.searchEmptyTextState);
    this.isNullable.set(!!params.nullable);
    this.isSearchable.set(!!params.searchable);
  }

  setSearchBy(text: string): void {
    this.searches.next(text);
  }

  /** Shown while nothing is chosen. */
  get emptyText(): string {
    return this.emptyTextState();
  }
  set emptyText(text: string | null | undefined) {
    this.change(this.emptyTextState, text ?? '');
  }

  /** The placeholder of the search box. */
  get searchEmptyText(): string {
    return this.searchEmptyTextState();
  }
  set searchEmptyText(text: string | null | undefined) {
    this.change(this.searchEmptyTextState, text ?? '');
  }

  /** Whether the choice may be taken back. */
  get nullable(): boolean {
    return this.isNullable();
  }
  set nullable(nullable: boolean | null | undefined) {
    this.change(this.isNullable, !!nullable);
  }

  /** Whether the list has a search box. */
  get searchable(): boolean {
    return this.isSearchable();
  }
  set searchable(searchable: boolean | null | undefined) {
    this.change(this.isSearchable, !!searchable);
  }
}

/** The name of the member to search, or a function that finds the matching options. */
export type QuiSearchBy<TItem> = string | { find(items: readonly TItem[], text: string): readonly TItem[] }['find'];

export interface QuiAutocompleteFieldModelParams<TItem, TValue> extends QuiSelectFieldModelParams<TItem, TValue> {
  emptyText?: Followed<string>;
  placeholder?: Followed<string>;
  searchBy?: QuiSearchBy<TItem>;
}

/** A choice from a long list that is searched. */
export class QuiAutocompleteFieldModel<TItem = unknown, TValue = unknown> extends QuiSelectFieldModel<TItem, TValue> {
  private readonly emptyTextState = signal('');
  private readonly placeholderText = signal('');
  private readonly search = signal<QuiSearchBy<TItem>>('');

  constructor(params: QuiAutocompleteFieldModelParams<TItem, TValue> = {}) {
    super(params);
    this.follow(params.emptyText, this.emptyTextState);
    this.follow(params.placeholder, this.placeholderText);
    this.search.set(params.searchBy ?? '');
  }

  /** Shown while nothing is chosen. */
  get emptyText(): string {
    return this.emptyTextState();
  }
  set emptyText(text: string | null | undefined) {
    this.change(this.emptyTextState, text ?? '');
  }

  /** The placeholder of the search box. */
  get placeholder(): string {
    return this.placeholderText();
  }
  set placeholder(text: string | null | undefined) {
    this.change(this.placeholderText, text ?? '');
  }

  get searchBy(): QuiSearchBy<TItem> {
    return this.search();
  }
  set searchBy(searchBy: QuiSearchBy<TItem> | null | undefined) {
    this.change(this.search, searchBy ?? '');
  }
}
