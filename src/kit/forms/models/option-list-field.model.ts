import { signal } from '@angular/core';
import { BehaviorSubject, EMPTY, firstValueFrom, isObservable, Observable, of } from 'rxjs';

import { deepEqual } from './deep-equal';
import { QuiDescribedFieldModel, QuiDescribedFieldModelParams } from './described-field.model';

export type QuiOptions<TItem> = readonly TItem[] | Observable<readonly TItem[]>;
/** Typed as a method, so that a field takes the models of all kinds of options. */
export type QuiOptionGetter<TItem, TResult> = { get(item: TItem): TResult }['get'];

export interface QuiOptionListFieldModelParams<TItem, TValue> extends QuiDescribedFieldModelParams<TValue | undefined> {
  data?: QuiOptions<TItem>;
  valueGetter?: QuiOptionGetter<TItem, TValue>;
  textGetter?: QuiOptionGetter<TItem, string>;
}

/** Reads an option's own member, which is what the getters do unless a screen gives others. */
export const optionMember =
  <TResult>(name: string) =>
  (item: unknown): TResult =>
    (item as Record<string, TResult> | null | undefined)?.[name] as TResult;

/** A choice from a list of options. */
export abstract class QuiOptionListFieldModel<TItem, TValue> extends QuiDescribedFieldModel<TValue | undefined> {
  // Of unknown options, so that a field takes the models of all kinds of them.
  private readonly lists = new BehaviorSubject<Observable<readonly unknown[]> | undefined>(undefined);
  /** The current option list, then every other one that is set; none before the first `setData`. */
  readonly dataChange$ = this.lists as Observable<Observable<readonly TItem[]> | undefined>;
  private readonly getValue = signal<QuiOptionGetter<TItem, TValue>>(optionMember('value'));
  private readonly getText = signal<QuiOptionGetter<TItem, string>>(optionMember('text'));

  constructor(params: QuiOptionListFieldModelParams<TItem, TValue> = {}) {
    super(params);
    if (params.data) {
      this.lists.next(this.toOptionStream(params.data));
    }
    this.getValue.set(params.valueGetter ?? optionMember('value'));
    this.getText.set(params.textGetter ?? optionMember('text'));
  }

  /** The options as they are now. */
  get data$(): Observable<readonly TItem[]> {
    return (this.lists.value ?? EMPTY) as Observable<readonly TItem[]>;
  }

  /** Replaces the options; the value stays. */
  setData(data: QuiOptions<TItem>): void {
    this.lists.next(this.toOptionStream(data));
    this.modelIsChanged();
  }

  setValueGetter(getter?: QuiOptionGetter<TItem, TValue>): void {
    this.change(this.getValue, getter ?? optionMember('value'));
  }
  setTextGetter(getter?: QuiOptionGetter<TItem, string>): void {
    this.change(this.getText, getter ?? optionMember('text'));
  }

  resolveValue(item: TItem): TValue {
    return this.getValue()(item);
  }
  resolveText(item: TItem): string {
    return this.getText()(item);
  }

  protected get emptyValue(): undefined {
    return undefined;
  }

  protected toOptionStream(data: QuiOptions<TItem>): Observable<readonly TItem[]> {
    return isObservable(data) ? data : of(data);
  }
}

export interface QuiSelectFieldModelParams<TItem, TValue> extends QuiOptionListFieldModelParams<TItem, TValue> {
  groupGetter?: QuiOptionGetter<TItem, string>;
}

/** What the drop-down and the autocomplete have in common. */
export abstract class QuiSelectFieldModel<TItem, TValue> extends QuiOptionListFieldModel<TItem, TValue> {
  private readonly getGroup = signal<QuiOptionGetter<TItem, string> | undefined>(undefined);

  constructor(params: QuiSelectFieldModelParams<TItem, TValue> = {}) {
    super(params);
    this.getGroup.set(params.groupGetter);
  }

  /** Without a getter the options have no groups. */
  setGroupGetter(getter?: QuiOptionGetter<TItem, string>): void {
    this.change(this.getGroup, getter);
  }
  getHasGroup(): boolean {
    return !!this.getGroup();
  }
  resolveGroup(item: TItem): string {
    return this.getGroup()?.(item) ?? '';
  }

  /** The first option whose value has the same content as the field's. */
  async getSelectedItem(): Promise<TItem | undefined> {
    const items = await firstValueFrom(this.data$, { defaultValue: [] });
    return items?.find((item) => this.areEquals(this.resolveValue(item), this.value));
  }

  areEquals(one: unknown, other: unknown): boolean {
    return deepEqual(one, other);
  }
}
