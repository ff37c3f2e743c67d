import { computed, effect, Signal, signal, untracked } from '@angular/core';
import { of, switchMap } from 'rxjs';

import { QuiOptionListFieldModel, QuiSelectFieldModel } from '../models/option-list-field.model';

/** The options of a field as they are now, whichever list or stream its model was given last. */
export function watchOptions<TItem>(
  model: Signal<Pick<QuiOptionListFieldModel<TItem, never>, 'dataChange$'>>,
): Signal<readonly TItem[]> {
  const options = signal<readonly TItem[]>([]);
  effect((onCleanup) => {
    const items$ = model().dataChange$.pipe(switchMap((data$) => data$ ?? of([])));
    const subscription = untracked(() => items$.subscribe((items) => options.set(items ?? [])));
    onCleanup(() => subscription.unsubscribe());
  });
  return options.asReadonly();
}

/** The option whose value has the same content as the field's. */
export function watchSelectedItem<TItem, TValue>(
  model: Signal<QuiSelectFieldModel<TItem, TValue>>,
  options: Signal<readonly TItem[]>,
): Signal<TItem | undefined> {
  return computed(() => {
    const { value } = model();
    return options().find((item) => model().areEquals(model().resolveValue(item), value));
  });
}
