import { InjectionToken } from '@angular/core';

/** Where the app keeps its values between two runs. */
export interface KeyValueStore {
  /** The value, or null when there is none. */
  get(key: string): Promise<unknown>;
  set(key: string, value: unknown): Promise<void>;
  remove(key: string): Promise<void>;
  clear(): Promise<void>;
  keys(): Promise<string[]>;
}

export const KEY_VALUE_STORE = new InjectionToken<KeyValueStore>('KeyValueStore', {
  providedIn: 'root',
  factory: () => new LocalKeyValueStore(),
});

const prefix = 'orla/';

/** Keeps values as JSON in the web view's local storage, apart from what others keep there. */
export class LocalKeyValueStore implements KeyValueStore {
  async get(key: string): Promise<unknown> {
    return JSON.parse(localStorage.getItem(prefix + key) ?? 'null');
  }

  async set(key: string, value: unknown): Promise<void> {
    localStorage.setItem(prefix + key, JSON.stringify(value ?? null));
  }

  async remove(key: string): Promise<void> {
    localStorage.removeItem(prefix + key);
  }

  async clear(): Promise<void> {
    for (const key of await this.keys()) {
      await this.remove(key);
    }
  }

  async keys(): Promise<string[]> {
    return Object.keys(localStorage)
      .filter((key) => key.startsWith(prefix))
      .map((key) => key.slice(prefix.length));
  }
}
