import { OverlayConfig, OverlayRef, createGlobalPositionStrategy } from '@angular/cdk/overlay';
import { ComponentPortal } from '@angular/cdk/portal';
import { Injector, Type, signal } from '@angular/core';
import { NavigationStart, Router } from '@angular/router';
import { EMPTY, Subject, filter, merge, takeUntil } from 'rxjs';

import { createLayer } from '#kit/overlays/overlay-layer';

/** The handle of an open picker. The picker finds in it for whom it picks. */
export class QuiPickerRef<T = unknown> {
  private readonly closes = new Subject<void>();
  private readonly shown = signal(true);
  /** Tells once that the picker closes. */
  readonly closed$ = this.closes.asObservable();
  /** False from the moment when the picker begins to leave. */
  readonly isShown = this.shown.asReadonly();

  constructor(
    readonly owner: T,
    readonly overlayRef: OverlayRef,
    private readonly leavingTime: number,
  ) {}

  /** Lets the picker leave, then removes it. The page can be used at once. */
  close(): void {
    if (!this.shown()) return;
    this.shown.set(false);
    this.closes.next();
    this.closes.complete();
    this.overlayRef.detachBackdrop();
    setTimeout(() => this.overlayRef.dispose(), this.leavingTime);
  }

  isVisible(): boolean {
    return this.shown() && !!this.overlayRef.overlayElement;
  }
}

/**
 * Opens a picker in a layer of its own and fetches its code when it is first needed. A tap beside it, Escape and a
 * change of page close it.
 */
export function openPicker<T>(
  injector: Injector,
  owner: T,
  load: () => Promise<Type<unknown>>,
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

/** The time in which a sheet goes down again; the style sheets know it as "--calm". */
const sheetLeavingTime = 280;

/** Opens a picker as a sheet that comes up from the bottom. */
export function openPickerSheet<T>(
  injector: Injector,
  owner: T,
  load: () => Promise<Type<unknown>>,
  config: OverlayConfig,
): QuiPickerRef<T> {
  const positionStrategy = createGlobalPositionStrategy(injector).bottom('0').centerHorizontally();
  const sheet = { positionStrategy, hasBackdrop: true, width: '100%', maxWidth: '30rem', ...config };
  return openPicker(injector, owner, load, sheet, sheetLeavingTime);
}
