/*
 * Checks when the mocks can be switched, watching a real feature, ShareFeature, to see the effect.
 */
import { TestBed } from '@angular/core/testing';
import { firstValueFrom, lastValueFrom } from 'rxjs';

import { ShareFeature } from '../files/share.feature';
import { bridgeName } from '../native-host';
import { AppDeviceService } from './app-device.service';

describe('AppDeviceService', () => {
  beforeEach(() => vi.spyOn(console, 'log').mockImplementation(() => undefined));
  // The bridge object on window marks a device, so it must not leak into the next test.
  afterEach(() => Reflect.deleteProperty(window, bridgeName));

  it('switches the mocks in a browser, whether or not somebody waits for the answer', async () => {
    const device = TestBed.inject(AppDeviceService);
    const share = TestBed.inject(ShareFeature);
    await firstValueFrom(device.activateMocks());
    expect(share.isSupported()).toBe(true);
    // Nobody subscribes here, and the switch arrives later through a promise, hence the waiting.
    device.deactivateMocks();
    await vi.waitFor(() => expect(share.isSupported()).toBe(false));
  });

  it('changes nothing on a device, for the whole run', async () => {
    Object.assign(window, { [bridgeName]: {} });
    const device = TestBed.inject(AppDeviceService);
    expect(device.isNative).toBe(true);
    // The first read of isNative is remembered, so the app still counts as native once the bridge
    // is gone.
    Reflect.deleteProperty(window, bridgeName);
    expect(await lastValueFrom(device.activateMocks())).toEqual({});
    expect(TestBed.inject(ShareFeature).isSupported()).toBe(false);
  });
});
