/*
 * Runs the mock switchboard with the injector's own feature services against the window object
 * that useHost returns. The tests check that support comes and goes with the mocks, that objects
 * present beforehand return, and that the online state follows. Each test calls useHost before it
 * injects a service, so the host is in place when the services are created.
 */
import { TestBed } from '@angular/core/testing';
import { firstValueFrom, isObservable } from 'rxjs';

import { NativeFeature } from '../base/native-feature';
import { ConnectionType, NetworkInformationService } from '../device/network-information.service';
import { useHost } from '../testing/use-host';
import { MockFeaturesService } from './mock-features.service';

describe('MockFeaturesService', () => {
  it('gives every one of the 41 features a mock and leaves nothing behind', async () => {
    const window = useHost();
    const mocks = TestBed.inject(MockFeaturesService);
    const features = mocks.features as NativeFeature[];
    // A set drops repeats: 41 entries with one service listed twice would give 40 and fail.
    expect(new Set(features).size).toBe(41);
    const isThere = async (feature: NativeFeature) => {
      // A stream that fails or ends without a value counts as not there. A plain answer is
      // compared unconverted, so only a real boolean is caught below.
      const answer = feature.isSupported() as unknown;
      return isObservable(answer) ? firstValueFrom(answer).then(Boolean, () => false) : answer;
    };

    expect(await Promise.all(features.map(isThere))).not.toContain(true);
    mocks.activateMocks();
    expect(await Promise.all(features.map(isThere))).not.toContain(false);
    mocks.deactivateMocks();
    expect(Object.keys(window)).toEqual([]);
  });

  it('brings the objects of the web view back, also when the mocks were switched on twice', async () => {
    const geolocation = { getCurrentPosition: () => undefined };
    const window = useHost(undefined, { navigator: { geolocation } });
    const mocks = TestBed.inject(MockFeaturesService);
    mocks.activateMocks();
    // This second call backs up while the mocks are already in place; a backup that overwrote the
    // first would bring a mock back.
    const answer = await firstValueFrom(mocks.activateMocks());
    expect(answer).toEqual({
      operation: 'activateMocks',
      code: '200',
      message: 'Mocks for all features have been activated',
    });
    mocks.deactivateMocks();
    expect(window).toHaveProperty('navigator', { geolocation });
  });

  it('counts a browser as online until it says otherwise', () => {
    const window = useHost();
    const mocks = TestBed.inject(MockFeaturesService);
    const { isOnlineSubject$ } = TestBed.inject(NetworkInformationService);
    // False means offline; otherwise the value is the connection type.
    expect(isOnlineSubject$.value).toBe(false);
    mocks.activateMocks();
    expect(isOnlineSubject$.value).toBe(ConnectionType.WIFI);
    window.dispatchEvent(new Event('offline'));
    expect(isOnlineSubject$.value).toBe(false);
    window.dispatchEvent(new Event('online'));
    expect(isOnlineSubject$.value).toBe(ConnectionType.WIFI);
  });
});
