/*
 * Checks the shared feature base and the console log against plain objects that stand in for the
 * web view's global object. Two small features with neighbouring paths below `nativePlugins` send
 * their calls through `perform` and `ask`, so the tests see the results, the errors and what the
 * mocks leave behind in the host. The host has to be provided before a feature is injected,
 * because the base takes its window at construction.
 */
import { Injectable } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';

import type { NativePlugins } from '../native-host';
import { isFeatureError } from './feature-result';
import { log } from './log';
import { NativeFeature } from './native-feature';
import { Window } from './window';

type Path = 'nativePlugins.device' | 'nativePlugins.animatedSplash';

abstract class TestFeature extends NativeFeature<Path> {
  protected readonly mock = { model: 'mock' } as NativePlugins['nativePlugins.device'];
  readonly model = () => this.perform<string>('model', (plugin, done) => done((plugin as { model: string }).model));
  /**
   * `fail` is declared further down; that works because the name is read only when `throwing` is
   * called.
   */
  readonly throwing = () => this.ask('throwing', fail);
}
const fail = (): never => {
  throw new Error('broken plugin');
};

@Injectable({ providedIn: 'root' })
class OneFeature extends TestFeature {
  readonly objectWindowMockPath = 'nativePlugins.device';
}
@Injectable({ providedIn: 'root' })
class OtherFeature extends TestFeature {
  readonly objectWindowMockPath = 'nativePlugins.animatedSplash';
}

function setUp(host: Record<string, unknown>) {
  TestBed.configureTestingModule({ providers: [{ provide: Window, useValue: host }] });
  return { one: TestBed.inject(OneFeature), other: TestBed.inject(OtherFeature) };
}

describe('NativeFeature', () => {
  it('fails with the 403 result while the plugin is missing and looks for it again at every call', async () => {
    const host: Record<string, unknown> = {};
    const { one } = setUp(host);
    // Nothing is asked yet: the work waits for a subscription, so this one stream fails at the
    // first and finds the plugin at the second.
    const model$ = one.model();
    const error = await firstValueFrom(model$).catch((reason: unknown) => reason);
    expect(error).toEqual({ code: '403', operation: 'isSupported', message: 'Feature is not supported' });
    expect(isFeatureError(error)).toBe(true);

    host['nativePlugins'] = { device: { model: 'phone' } };
    expect(await firstValueFrom(model$)).toEqual({ code: '200', operation: 'model', data: 'phone', message: 'phone' });
  });

  it('turns an exception of the plugin into the 500 result', async () => {
    const { one } = setUp({ nativePlugins: { device: {} } });
    await expect(firstValueFrom(one.throwing())).rejects.toMatchObject({ code: '500', operation: 'throwing' });
  });

  it('removes the containers that came with the mocks, whoever goes first', () => {
    const host: Record<string, unknown> = {};
    const { one, other } = setUp(host);
    // The first feature records `nativePlugins` as missing, the second only
    // `nativePlugins.animatedSplash`. Restoring the first removes the whole container, and the
    // second then finds its mock gone and does nothing.
    for (const feature of [one, other]) feature.activateMock();
    expect(one.isSupported() && other.isSupported()).toBe(true);
    for (const feature of [one, other]) feature.deactivateMock();
    expect(host).toEqual({});
  });

  it.each([
    ['without an activation', 0],
    ['after one activation', 1],
    ['after two activations', 2],
  ])('leaves the plugin in its place after a deactivation %s', (_case, activations) => {
    const plugin = { model: 'phone' };
    const host = { nativePlugins: { device: plugin } };
    const { one } = setUp(host);
    for (let round = 0; round < activations; round++) {
      // In a second round the mock already lies here, so this call keeps the plugin remembered in
      // the first.
      one.backupPristineFeature();
      one.activateMock();
      expect(host.nativePlugins.device).not.toBe(plugin);
    }
    one.deactivateMock();
    expect(host.nativePlugins.device).toBe(plugin);
  });
});

describe('log', () => {
  afterEach(() => vi.unstubAllGlobals());

  it('shows values only while developing', () => {
    const written = vi.spyOn(console, 'log').mockImplementation(() => undefined);
    log(['text', 'iban']);
    // Angular's `isDevMode` reads this global at each call, so only the second line loses its
    // value.
    vi.stubGlobal('ngDevMode', false);
    log(['text', 'iban']);
    expect(written.mock.calls).toEqual([['text', 'iban'], ['text']]);
  });
});
