import { TestBed } from '@angular/core/testing';
import { firstValueFrom, Observable, of } from 'rxjs';

import { KEY_VALUE_STORE } from './key-value-store';
import { Capabilities, UsesCapabilities } from './uses-capabilities';
import { WebStorage } from './web-storage';

describe('WebStorage', () => {
  beforeEach(() => localStorage.clear());

  it('stores nothing before somebody subscribes, and then values of any kind', async () => {
    const storage = TestBed.inject(WebStorage);
    storage.setItem('flag', true);
    expect(await firstValueFrom(storage.getItem('flag'))).toBeNull();
    for (const value of [true, 'text', { list: [1] }, null]) {
      await firstValueFrom(storage.setItem('flag', value));
      expect(await firstValueFrom(storage.getItem('flag'))).toEqual(value);
    }
  });

  it('clears and lists its own keys only', async () => {
    const storage = TestBed.inject(WebStorage);
    localStorage.setItem('language', 'ar');
    await firstValueFrom(storage.setItem('pushId', '1'));
    expect(await firstValueFrom(storage.keys())).toEqual(['pushId']);
    await firstValueFrom(storage.clear());
    expect(await firstValueFrom(storage.keys())).toEqual([]);
    expect(localStorage.getItem('language')).toBe('ar');
  });

  it('fails with a platform error when the store fails', async () => {
    const store = { get: () => Promise.reject(new Error('disk full')) };
    TestBed.configureTestingModule({ providers: [{ provide: KEY_VALUE_STORE, useValue: store }] });
    const failure = firstValueFrom(TestBed.inject(WebStorage).getItem('key'));
    await expect(failure).rejects.toMatchObject({ kind: 'platformexception', message: 'disk full' });
  });
});

describe('UsesCapabilities', () => {
  class Feature {
    capabilities: Capabilities = {};
    getCapabilities = () => of(this.capabilities);
    @UsesCapabilities('camera,light')
    shine(): Observable<string> {
      return of('on');
    }
  }

  it.each([
    [{}, 'Capability camera is not supported'],
    [{ camera: true }, 'Capability light is not supported'],
  ])('names the first capability that is missing from %j', async (capabilities, message) => {
    const feature = new Feature();
    feature.capabilities = capabilities;
    await expect(firstValueFrom(feature.shine())).rejects.toMatchObject({ kind: 'platformexception', message });
  });

  it('refuses an empty declaration', () => expect(() => UsesCapabilities('')).toThrow(TypeError));
});
