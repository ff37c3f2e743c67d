/*
 * Checks the attribution service against small fake plugins and against its mock: what reaches the
 * SDK's configuration, the order of the results, the choice by platform and the refusal of an
 * incomplete SDK.
 */
import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';

import { errorOf, useHost } from '../testing/use-host';
import { AdjustService } from './adjust.service';
import { AttributionEnvironment } from './attribution-config';

describe('AdjustService', () => {
  it('sets only what was asked for and passes the listeners on', () => {
    const set: unknown[] = [];
    // Records its constructor arguments and the calls made on it. It has just three setters, so a
    // call of any other would throw and the session would not start.
    class Config {
      static readonly EnvironmentSandbox = 'sandbox';
      constructor(...values: unknown[]) {
        set.push(values);
      }
      setEventBuffering = (on: boolean) => set.push(`buffering ${on}`);
      setStartDelay = (seconds: number) => set.push(`delay ${seconds}`);
      setListener = (event: string, receiver: (change: string) => void) => {
        set.push(event);
        // Calls back while the configuration is still being built, earlier than `create` of the
        // SDK.
        receiver('network');
      };
    }
    useHost({ attribution: { sdk: { create: () => undefined }, Config, Event: Object } });
    const results: unknown[] = [];
    // A buffering of false must be passed on, while a delay of 0 must be left out.
    const config = { setEventBufferingEnabled: false, startDelay: 0, setAttributionCallbackListener: true };
    TestBed.inject(AdjustService)
      .create({ token: 'app', environment: AttributionEnvironment.EnvironmentSandbox, ...config })
      .subscribe((result) => results.push(result));
    // The environment arrives as 'sandbox', the value of the constant, and there is no entry for
    // the delay.
    expect(set).toEqual([['app', 'sandbox'], 'buffering false', 'attribution']);
    // The change comes first because the listener fired before the session was reported as
    // started.
    expect(results).toEqual([
      { code: '200', operation: 'create', attributionCallbackListenerChange: 'network' },
      { code: '200', operation: 'create' },
    ]);
  });

  // The mock answers status 0, which is the first name on iOS; Android gets an error instead.
  it.each([
    ['ios', 'idfa', 'ATTrackingManagerAuthorizationStatusNotDetermined'],
    ['android', 'googleAdId', expect.objectContaining({ code: '403' })],
  ])('answers for %s', async (platformId, marketId, authorization) => {
    useHost({}, { nativeBridge: { platformId } });
    const feature = TestBed.inject(AdjustService);
    feature.activateMock();
    expect(await firstValueFrom(feature.getMarketId())).toBe(marketId);
    const status$ = feature.requestTrackingAuthorizationWithCompletionHandler();
    // Turns a rejection into a value, so one expectation serves both platforms.
    expect(await firstValueFrom(status$).catch((error: unknown) => error)).toEqual(authorization);
  });

  it('needs the whole SDK', async () => {
    // An `sdk` without `Config` and `Event` does not count as supported.
    useHost({ attribution: { sdk: {} } });
    expect(await errorOf(TestBed.inject(AdjustService).trackEvent({ eventToken: 'abc123' }))).toMatchObject({
      code: '403',
    });
  });
});
