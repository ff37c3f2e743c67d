import { Provider } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { firstValueFrom, Observable } from 'rxjs';
import { vi } from 'vitest';

import { Window } from '../base/window';

/** Runs the device features above these plugins and keeps the console quiet. */
export function useHost(nativePlugins?: object, more: object = {}, providers: Provider[] = []): EventTarget {
  for (const method of ['log', 'error'] as const) vi.spyOn(console, method).mockImplementation(() => undefined);
  const host = Object.assign(new EventTarget(), nativePlugins && { nativePlugins }, more);
  TestBed.configureTestingModule({ providers: [{ provide: Window, useValue: host }, ...providers] });
  return host;
}

/** The error that ends the stream. */
export const errorOf = (stream$: Observable<unknown>): Promise<unknown> =>
  firstValueFrom(stream$).then(
    () => 'no error',
    (error: unknown) => error,
  );
