import { inject, Injectable, InjectionToken } from '@angular/core';
import { catchError, defer, Observable, of } from 'rxjs';

import { throwError } from '#core/records/errors';

import { FeatureExceptionKind } from './feature-exceptions';
import { KEY_VALUE_STORE } from './key-value-store';
import { Capabilities, CapableFeature, UsesCapabilities } from './uses-capabilities';

/** Settings for the storage; the store that comes with the app needs none. */
export const STORAGE_CONFIG = new InjectionToken<Record<string, unknown>>('features.storage.config');

/** The app's key-value storage. Nothing is read or written before somebody subscribes. */
@Injectable({ providedIn: 'root' })
export class WebStorage implements CapableFeature {
  protected config = inject(STORAGE_CONFIG, { optional: true });
  private readonly store = inject(KEY_VALUE_STORE);
  private readonly capabilities: Capabilities = { asyncKeyValue: true };

  configure(config: Record<string, unknown>): void {
    this.config = config;
  }

  getCapabilities(): Observable<Capabilities> {
    return of(this.capabilities);
  }

  @UsesCapabilities('asyncKeyValue')
  getItem(key: string): Observable<unknown> {
    return fromStore(() => this.store.get(key));
  }

  @UsesCapabilities('asyncKeyValue')
  setItem(key: string, value: unknown): Observable<void> {
    return fromStore(() => this.store.set(key, value));
  }

  @UsesCapabilities('asyncKeyValue')
  removeItem(key: string): Observable<void> {
    return fromStore(() => this.store.remove(key));
  }

  @UsesCapabilities('asyncKeyValue')
  clear(): Observable<void> {
    return fromStore(() => this.store.clear());
  }

  @UsesCapabilities('asyncKeyValue')
  keys(): Observable<string[]> {
    return fromStore(() => this.store.keys());
  }
}

const fromStore = <Answer>(ask: () => Promise<Answer>): Observable<Answer> =>
  defer(ask).pipe(catchError(throwError(FeatureExceptionKind.PLATFORM_EXCEPTION)));
