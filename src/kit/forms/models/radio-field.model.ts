/*
 * Adds an icon, a disabled state and a type to the options of a list field. Each is read through a
 * getter held in a signal, so a view that calls a `resolve` method also follows a change of
 * getter. Option lists pass through `toOptionStream`, which shares them among their subscribers.
 */
import { signal } from '@angular/core';
import { Observable, shareReplay } from 'rxjs';

import {
  optionMember,
  QuiOptionGetter,
  QuiOptionListFieldModel,
  QuiOptionListFieldModelParams,
  QuiOptions,
} from './option-list-field.model';

/**
 * The shape that the default getters read. Options of another shape need getters of their own.
 */
export interface QuiRadioOption<TValue = unknown> {
  text: string;
  value: TValue;
  icon?: string;
  disabled?: boolean;
  type?: string;
}

export interface QuiRadioFieldModelParams<TItem, TValue> extends QuiOptionListFieldModelParams<TItem, TValue> {
  iconGetter?: QuiOptionGetter<TItem, string | undefined>;
  isDisabledGetter?: QuiOptionGetter<TItem, boolean>;
  typeGetter?: QuiOptionGetter<TItem, string | undefined>;
}

/** One of a few options that are all in view. */
export class QuiRadioFieldModel<TItem = QuiRadioOption, TValue = unknown> extends QuiOptionListFieldModel<
  TItem,
  TValue
> {
  private readonly getIcon = signal<QuiOptionGetter<TItem, string | undefined>>(optionMember('icon'));
  private readonly getIsDisabled = signal<QuiOptionGetter<TItem, boolean>>(optionMember('disabled'));
  private readonly getType = signal<QuiOptionGetter<TItem, string | undefined>>(optionMember('type'));

  /**
   * `super` already calls the `toOptionStream` below when there is data, before the signals of
   * this class exist, so that override must not use them.
   */
  constructor(params: QuiRadioFieldModelParams<TItem, TValue> = {}) {
    super(params);
    this.setIconGetter(params.iconGetter);
    this.setIsDisabledGetter(params.isDisabledGetter);
    this.setTypeGetter(params.typeGetter);
  }

  setIconGetter(getter?: QuiOptionGetter<TItem, string | undefined>): void {
    this.change(this.getIcon, getter ?? optionMember('icon'));
  }
  setIsDisabledGetter(getter?: QuiOptionGetter<TItem, boolean>): void {
    this.change(this.getIsDisabled, getter ?? optionMember('disabled'));
  }
  setTypeGetter(getter?: QuiOptionGetter<TItem, string | undefined>): void {
    this.change(this.getType, getter ?? optionMember('type'));
  }

  resolveIcon(item: TItem): string | undefined {
    return this.getIcon()(item);
  }
  resolveIsDisabled(item: TItem): boolean {
    // An option without the member gives undefined, which counts as not disabled.
    return !!this.getIsDisabled()(item);
  }
  resolveType(item: TItem): string | undefined {
    return this.getType()(item);
  }

  /** Shared, so that whoever comes late also gets the list. */
  protected override toOptionStream(data: QuiOptions<TItem>): Observable<readonly TItem[]> {
    // Every call makes a stream of its own, so lists of an earlier `setData` are not replayed in
    // the new one.
    return super.toOptionStream(data).pipe(shareReplay());
  }
}
