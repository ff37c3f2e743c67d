import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';

import { NativeFeature } from '../base/native-feature';
import type { SecureStoragePlugin } from '../native-host';

const secrets = new Map<string, string>();

/** Forgets everything with the page: a browser has no safe place for a secret. */
const secureStorageMock: SecureStoragePlugin = {
  get: (key, done) => done(secrets.get(key) ?? null),
  set(key, value, done) {
    secrets.set(key, value);
    done();
  },
  remove(key, done) {
    secrets.delete(key);
    done();
  },
};

/** Keeps secrets encrypted by the phone's own key store. Neither keys nor values are logged. */
@Injectable({ providedIn: 'root' })
export class SecureStorageFeature extends NativeFeature<'nativePlugins.secureStorage'> {
  readonly objectWindowMockPath = 'nativePlugins.secureStorage';
  protected readonly mock = secureStorageMock;

  /** The text, or null when there is none. */
  getItem(key: string): Observable<string | null> {
    return this.ask<string | null>('getItem', (plugin, done, failed) => plugin.get(key, done, failed));
  }

  setItem(key: string, value: string): Observable<void> {
    return this.ask<void>('setItem', (plugin, done, failed) => plugin.set(key, value, done, failed));
  }

  removeItem(key: string): Observable<void> {
    return this.ask<void>('removeItem', (plugin, done, failed) => plugin.remove(key, done, failed));
  }
}
