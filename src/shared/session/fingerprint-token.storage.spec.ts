/*
 * Checks FingerprintTokenStorage against a store that is a single text in memory, so the test can
 * read exactly what was written.
 */
import { TestBed } from '@angular/core/testing';
import { firstValueFrom, of } from 'rxjs';

import { AppStoreService } from '#shared/storage/app-store.service';

import { FingerprintTokenStorage } from './fingerprint-token.storage';

describe('FingerprintTokenStorage', () => {
  function create(stored: string | null = null) {
    const entry = { text: stored };
    const store = { getItem: () => of(entry.text), setItem: (_key: string, text: string) => (entry.text = text) };
    TestBed.configureTestingModule({ providers: [{ provide: AppStoreService, useValue: store }] });
    return { entry, storage: TestBed.inject(FingerprintTokenStorage) };
  }

  it('keeps the token of each customer apart', async () => {
    // The text isn't JSON, so the storage starts from an empty table instead of failing.
    const { entry, storage } = create('not a table');
    for (const username of ['amal_01', 'basim02']) {
      storage.username = username;
      await firstValueFrom(storage.setUserFingerprintToken(`token of ${username}`));
    }
    await firstValueFrom(storage.removeUserFingerprintToken());
    expect(await firstValueFrom(storage.getUserprintToken())).toBeNull();
    // The second removal finds no token, writes nothing and gives null.
    expect(await firstValueFrom(storage.removeUserFingerprintToken())).toBeNull();
    storage.username = 'amal_01';
    expect(await firstValueFrom(storage.getUserprintToken())).toBe('token of amal_01');
    // Removing takes out only the token: basim02 stays with an empty entry, and amal_01 is
    // untouched.
    expect(JSON.parse(entry.text!)).toEqual({ amal_01: { fingerToken: 'token of amal_01' }, basim02: {} });
  });
});
