/*
 * Passes reads and writes to the phone's key-value plugin and gives back its bare answers through
 * ask. The methods differ only in their arguments; each hands over the plugin's success and
 * failure callbacks and names itself in the log.
 */
import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';

import { NativeFeature } from '../base/native-feature';
import type { CallLines } from '../base/plugin-call';
import type { NativeStoragePlugin } from '../native-host';

/**
 * Keeps nothing: getItem answers "mock value get" for any key, even one just set, and keys lists
 * two fixed names.
 */
const nativeStorageMock: NativeStoragePlugin = {
  setItem: (_key, _value, done) => done('mock value set'),
  getItem: (_key, done) => done('mock value get'),
  keys: (done) => done(['key1_mock', 'key2_mock']),
};

/**
 * The answer is logged with the success line, so a value read by getItem is handed to the log as
 * well.
 */
const lines = (operation: string): CallLines<unknown> => ({
  succeeded: (answer) => [`[NATIVE STORAGE FEATURE]: ${operation}`, answer],
  failed: `[NATIVE STORAGE FEATURE]: ${operation} error`,
});

/** The phone's own key-value store. The app's values lie in `WebStorage`, its secrets in `SecureStorageFeature`. */
@Injectable({ providedIn: 'root' })
export class NativeStorageService extends NativeFeature<'nativePlugins.nativeStorage'> {
  readonly objectWindowMockPath = 'nativePlugins.nativeStorage';
  protected readonly mock = nativeStorageMock;

  setItem(key: string, value: unknown): Observable<unknown> {
    return this.ask('setItem', (plugin, done, failed) => plugin.setItem(key, value, done, failed), lines('setItem'));
  }

  getItem(key: string): Observable<unknown> {
    return this.ask('getItem', (plugin, done, failed) => plugin.getItem(key, done, failed), lines('getItem'));
  }

  keys(): Observable<string[]> {
    return this.ask<string[]>('keys', (plugin, done, failed) => plugin.keys(done, failed), lines('keys'));
  }
}
