import {
  OverlayConfig,
  createFlexibleConnectedPositionStrategy,
  createGlobalPositionStrategy,
  createRepositionScrollStrategy,
} from '@angular/cdk/overlay';
import { ComponentPortal } from '@angular/cdk/portal';
import { Injector, Type } from '@angular/core';
import { NavigationStart, Router } from '@angular/router';
import { EMPTY, filter, merge, takeUntil } from 'rxjs';

import { createLayer } from '../overlay-layer';
import { QuiPickerRef } from './picker-ref';

/** Fetches the code of a picker when it is first needed. */
export type PickerLoader = () => Promise<Type<unknown>>;

/** The time in which a sheet goes down again; the style sheets know it as "--calm". */
const sheetLeavingTime = 280;

/** Opens a picker as a sheet that comes up from the bottom, over a backdrop. */
export function openPickerSheet<T>(
  injector: Injector,
  owner: T,
  load: PickerLoader,
  config: OverlayConfig,
): QuiPickerRef<T> {
  const positionStrategy = createGlobalPositionStrategy(injector).bottom('0').centerHorizontally();
  const sheet = { positionStrategy, hasBackdrop: true, width: '100%', maxWidth: '30rem', ...config };
  return openPicker(injector, owner, load, sheet, sheetLeavingTime);
}

/** Opens a picker under its field, or above it where there is no room below. It goes along when the page scrolls. */
export function openPickerPopup<T>(
  injector: Injector,
  owner: T,
  load: PickerLoader,
  field: Element,
  config: OverlayConfig = {},
): QuiPickerRef<T> {
  const positionStrategy = createFlexibleConnectedPositionStrategy(injector, field)
    .withPush(false)
    .withPositions([
      { originX: 'start', originY: 'bottom', overlayX: 'start', overlayY: 'top' },
      { originX: 'start', originY: 'top', overlayX: 'start', overlayY: 'bottom' },
    ]);
  const scrollStrategy = createRepositionScrollStrategy(injector);
  const ref = openPicker(injector, owner, load, { positionStrategy, scrollStrategy, ...config });
  // A press beside it closes it, but the customer may go on in the field.
  ref.overlayRef
    .outsidePointerEvents()
    .pipe(
      filter(({ target }) => !field.contains(target as Node)),
      takeUntil(ref.closed$),
    )
    .subscribe(() => ref.close());
  return ref;
}

/** A tap on the backdrop, Escape and a change of page close every picker. */
function openPicker<T>(
  injector: Injector,
  owner: T,
  load: PickerLoader,
  config: OverlayConfig,
  leavingTime = 0,
): QuiPickerRef<T> {
  const layer = createLayer(injector, config);
  const ref = new QuiPickerRef(owner, layer, leavingTime);
  const navigation$ = injector.get(Router, null)?.events.pipe(filter((event) => event instanceof NavigationStart));
  const escape$ = layer.keydownEvents().pipe(filter(({ key }) => key === 'Escape'));
  merge(layer.backdropClick(), escape$, navigation$ ?? EMPTY)
    .pipe(takeUntil(ref.closed$))
    .subscribe(() => ref.close());

  const pickerInjector = Injector.create({ parent: injector, providers: [{ provide: QuiPickerRef, useValue: ref }] });
  load().then(
    (component) => ref.isShown() && layer.attach(new ComponentPortal(component, null, pickerInjector)),
    (error) => {
      ref.close();
      throw error;
    },
  );
  return ref;
}
