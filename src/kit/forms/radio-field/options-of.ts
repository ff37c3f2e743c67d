import { Signal } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { of, switchMap } from 'rxjs';

import { QuiOptionListFieldModel } from '../models/option-list-field.model';

/** The options of a field's model as they are now. Call it where `inject` works. */
export function optionsOf<TItem>(model: Signal<QuiOptionListFieldModel<TItem, unknown>>): Signal<readonly TItem[]> {
  const options$ = toObservable(model).pipe(
    switchMap(({ dataChange$ }) => dataChange$),
    switchMap((list$) => list$ ?? of([])),
  );
  return toSignal(options$, { initialValue: [] });
}
