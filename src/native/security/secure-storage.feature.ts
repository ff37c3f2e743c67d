/*
 * Reads, writes and removes secrets by key through the phone's secure storage plugin. The three
 * methods use the base class's `ask`, so callers get the bare value instead of a `FeatureResult`.
 * The mock keeps the same callback contract but stores the secrets through the browser vault.
 */
import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';

import { NativeFeature } from '../base/native-feature';
import type { SecureStoragePlugin } from '../native-host';

/**
 * Imported on demand, so the vault's code is loaded only once the mock is used.
 */
const vault = () => import('./browser-vault');

const secureStorageMock: SecureStoragePlugin = {
  // The inner `failed` takes a read or decryption that fails, the outer one a vault module that
  // cannot be loaded. Neither runs when `done` itself throws, so a request is not answered twice.
  get: (key, done, failed) => void vault().then(({ readSecret }) => readSecret(key).then(done, failed), failed),
  set: (key, value, done, failed) =>
    void vault().then(({ writeSecret }) => writeSecret(key, value).then(done, failed), failed),
  remove: (key, done, failed) => void vault().then(({ removeSecret }) => removeSecret(key).then(done, failed), failed),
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
