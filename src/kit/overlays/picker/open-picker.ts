import { createFlexibleConnectedPositionStrategy, OverlayConfig } from '@angular/cdk/overlay';
import { ComponentPortal } from '@angular/cdk/portal';
import { NgComponentOutlet } from '@angular/common';
import {
  ApplicationRef,
  ChangeDetectionStrategy,
  Component,
  createComponent,
  DestroyRef,
  EnvironmentInjector,
  Injector,
  input,
  inputBinding,
  TemplateRef,
  Type,
  viewChild,
} from '@angular/core';
import { NavigationStart, Router } from '@angular/router';
import { EMPTY, filter, fromEvent, merge, takeUntil } from 'rxjs';

import { QuiHubService } from '../hub/hub.service';
import { QuiHubConfig } from '../hub/hub.types';
import { createLayer } from '../overlay-layer';
import { QuiPickerRef } from './picker-ref';

/** Fetches the code of a picker when it is first needed. */
export type PickerLoader = () => Promise<Type<unknown>>;

/** Hubs show templates: this one holds a picker. */
@Component({
  selector: 'qui-picker-template',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [NgComponentOutlet],
  template: `<ng-template><ng-container *ngComponentOutlet="picker(); injector: injector()" /></ng-template>`,
})
class PickerTemplateComponent {
  readonly picker = input.required<Type<unknown>>();
  readonly injector = input.required<Injector>();
  readonly template = viewChild.required(TemplateRef);
}

/** Opens a picker in a hub, which comes up from the bottom and closes in all the ways of a hub. */
export function openPickerSheet<T>(
  injector: Injector,
  owner: T,
  load: PickerLoader,
  config: QuiHubConfig,
): QuiPickerRef<T> {
  return openPicker(injector, owner, load, (ref, picker, pickerInjector) => {
    const app = injector.get(ApplicationRef);
    const holder = createComponent(PickerTemplateComponent, {
      environmentInjector: injector.get(EnvironmentInjector),
      bindings: [inputBinding('picker', () => picker), inputBinding('injector', () => pickerInjector)],
    });
    app.attachView(holder.hostView);
    holder.changeDetectorRef.detectChanges();
    const hub = injector.get(QuiHubService).open(holder.instance.template(), config);
    hub.closeHub$.subscribe(() => ref.close());
    ref.closed$.subscribe(() => {
      hub.close();
      holder.destroy();
    });
  });
}

/** Opens a picker under its field, or above it where there is no room below. It goes along when the page scrolls. */
export function openPickerPopup<T>(
  injector: Injector,
  owner: T,
  load: PickerLoader,
  field: Element,
  config: OverlayConfig = {},
): QuiPickerRef<T> {
  return openPicker(injector, owner, load, (ref, picker, pickerInjector) => {
    const positionStrategy = createFlexibleConnectedPositionStrategy(injector, field)
      .withPush(false)
      .withPositions([
        { originX: 'start', originY: 'bottom', overlayX: 'start', overlayY: 'top' },
        { originX: 'start', originY: 'top', overlayX: 'start', overlayY: 'bottom' },
      ]);
    const layer = createLayer(injector, { positionStrategy, ...config });
    layer.attach(new ComponentPortal(picker, null, pickerInjector));
    // The layer listens to the window, so it must not outlive the field's injector.
    const stopWatching = injector.get(DestroyRef).onDestroy(() => ref.close());
    ref.closed$.subscribe(() => {
      layer.dispose();
      stopWatching();
    });
    fromEvent(field.ownerDocument, 'scroll', { capture: true })
      .pipe(takeUntil(ref.closed$))
      .subscribe(() => layer.updatePosition());

    // A press beside it closes it, but the customer may go on in the field.
    const presses$ = layer.outsidePointerEvents().pipe(filter(({ target }) => !field.contains(target as Node)));
    const escape$ = layer.keydownEvents().pipe(filter(({ key }) => key === 'Escape'));
    const navigation$ = injector
      .get(Router, null)
      ?.events.pipe(filter((event) => event instanceof NavigationStart && event.navigationTrigger !== 'popstate'));
    merge(presses$, escape$, navigation$ ?? EMPTY)
      .pipe(takeUntil(ref.closed$))
      .subscribe(() => ref.close());
  });
}

function openPicker<T>(
  injector: Injector,
  owner: T,
  load: PickerLoader,
  show: (ref: QuiPickerRef<T>, picker: Type<unknown>, pickerInjector: Injector) => void,
): QuiPickerRef<T> {
  const ref = new QuiPickerRef(owner);
  const pickerInjector = Injector.create({ parent: injector, providers: [{ provide: QuiPickerRef, useValue: ref }] });
  load().then(
    (picker) => ref.isOpen() && show(ref, picker, pickerInjector),
    (error) => {
      ref.close();
      throw error;
    },
  );
  return ref;
}
