/*
 * Offers the attribution SDK as streams. Operations without an answer go through `tell` and
 * questions through `read`; both rely on `start` for the log lines and the call. `create` is
 * apart, since its stream also carries the listeners' changes. Where the platforms differ,
 * `byPlatform` picks the call, and the builders of the neighbouring files turn plain options into
 * the SDK's own objects.
 */
import { inject, Injectable } from '@angular/core';
import { map, Observable, switchMap, throwError, timer } from 'rxjs';

import { FeatureError, FeatureResult } from '../base/feature-result';
import { log, logError } from '../base/log';
import { NativeFeature } from '../base/native-feature';
import { NativePlatform, NativeUtils } from '../base/native-utils';
import type { PluginCall } from '../base/plugin-call';
import type { AttributionPlugin, AttributionSdk } from '../native-host';
import { attributionMock } from './adjust.mock';
import { AttributionConfig, AttributionSessionResult, buildSdkConfig } from './attribution-config';
import {
  AppStoreSubscription,
  AttributionEvent,
  AttributionParameter,
  buildAppStoreSubscription,
  buildEvent,
  buildPlayStoreSubscription,
  PlayStoreSubscription,
} from './sdk-records';

/** The platform's names, by the numbers that the SDK reports. */
export const TrackingAuthorizationStatus = [
  'ATTrackingManagerAuthorizationStatusNotDetermined',
  'ATTrackingManagerAuthorizationStatusRestricted',
  'ATTrackingManagerAuthorizationStatusDenied',
  'ATTrackingManagerAuthorizationStatusAuthorized',
] as const;

type Done = Pick<FeatureResult, 'code' | 'operation'>;

/**
 * For example `[ADJUST FEATURE][trackEvent operation started]`.
 */
const line = (operation: string, text: string) => `[ADJUST FEATURE][${operation} ${text}]`;

/** Tells the bank's attribution account where installs come from and what customers do after them. */
@Injectable({ providedIn: 'root' })
export class AdjustService extends NativeFeature<'nativePlugins.attribution'> {
  readonly objectWindowMockPath = 'nativePlugins.attribution';
  protected readonly mock = attributionMock;
  private readonly nativeUtils = inject(NativeUtils);

  /**
   * All three parts are needed: the calls go to `sdk`, while the configuration and the events are
   * built from the classes `Config` and `Event`. A missing plugin becomes an empty object, so the
   * answer is false instead of an exception.
   */
  override isSupported(): boolean {
    const { sdk, Config, Event } = this.plugin ?? {};
    return !!(sdk && Config && Event);
  }

  /** Starts the session. The stream stays open for the listeners that the configuration asks for. */
  create(config: AttributionConfig): Observable<AttributionSessionResult> {
    log(line('create', 'operation started'));
    return this.listen<AttributionSessionResult>('create', (plugin, subscriber) => {
      try {
        // The configuration holds the subscriber in its listeners. One that fires during this call
        // puts its change on the stream before the result of the start.
        plugin.sdk.create(buildSdkConfig(config, plugin, subscriber));
      } catch (error) {
        logError([line('create', 'Adjust session creation failed'), error]);
        // Logged here for the detail and thrown again, so that no success is logged or emitted
        // below.
        throw error;
      }
      log(line('create', 'Adjust session created successfully'));
      subscriber.next({ code: '200', operation: 'create' });
    });
  }

  trackEvent(event: AttributionEvent): Observable<Done> {
    // The event is built inside the call because its class comes from the plugin.
    return this.tell('trackEvent', (sdk, plugin) => sdk.trackEvent(buildEvent(event, plugin)));
  }

  /** A subscription of the store of the phone's platform. */
  trackSubscription(subscription: AppStoreSubscription | PlayStoreSubscription): Observable<Done> {
    // The platform decides how the record is read, and the casts check nothing at run time. The
    // caller must pass an App Store record on iOS and a Play Store record on Android.
    return this.byPlatform(
      'trackAppStoreSubscription',
      () =>
        this.tell('trackAppStoreSubscription', (sdk, plugin) =>
          sdk.trackAppStoreSubscription(buildAppStoreSubscription(subscription as AppStoreSubscription, plugin)),
        ),
      () =>
        this.tell('trackPlayStoreSubscription', (sdk, plugin) =>
          sdk.trackPlayStoreSubscription(buildPlayStoreSubscription(subscription as PlayStoreSubscription, plugin)),
        ),
    );
  }

  addSessionCallbackParameter({ key, value }: AttributionParameter): Observable<Done> {
    return this.tell('addSessionCallbackParameter', (sdk) => sdk.addSessionCallbackParameter(key, value));
  }

  addSessionPartnerParameter({ key, value }: AttributionParameter): Observable<Done> {
    return this.tell('addSessionPartnerParameter', (sdk) => sdk.addSessionPartnerParameter(key, value));
  }

  removeSessionCallbackParameter(key: string): Observable<Done> {
    return this.tell('removeSessionCallbackParameter', (sdk) => sdk.removeSessionCallbackParameter(key));
  }

  resetSessionPartnerParameters(): Observable<Done> {
    return this.tell('resetSessionPartnerParameters', (sdk) => sdk.resetSessionPartnerParameters());
  }

  /** Hands over the address that opened the app, once the session has had time to start. */
  appWillOpenUrl(url: string): Observable<Done> {
    // `tell` runs right away, so the start is logged when the method is called, before the wait.
    const handOver$ = this.tell('appWillOpenUrl', (sdk) => sdk.appWillOpenUrl(url));
    // The 300 ms count from the subscription. Unsubscribing within them means that `handOver$` is
    // never subscribed.
    return timer(300).pipe(switchMap(() => handOver$));
  }

  setOfflineMode(on: boolean): Observable<Done> {
    return this.tell('setOfflineMode', (sdk) => sdk.setOfflineMode(on));
  }

  setEnabled(on: boolean): Observable<Done> {
    // Reported as 'enabled', the same name that `isEnabled` uses, so results and log lines of the
    // two share it.
    return this.tell('enabled', (sdk) => sdk.setEnabled(on));
  }

  setPushToken(token: string): Observable<Done> {
    return this.tell('setPushToken', (sdk) => sdk.setPushToken(token));
  }

  disableThirdPartySharing(): Observable<Done> {
    return this.tell('disableThirdPartySharing', (sdk) => sdk.disableThirdPartySharing());
  }

  isEnabled(): Observable<boolean> {
    return this.read<boolean>('enabled', (sdk, done) => sdk.isEnabled(done));
  }

  /** The advertising identifier of the phone's platform. */
  getMarketId(): Observable<string> {
    // Asks for the IDFA on iOS and for the Google advertising id on Android; elsewhere the stream
    // fails with code 500.
    return this.byPlatform(
      'getMarketId',
      () => this.read<string>('getIdfa', (sdk, done) => sdk.getIdfa(done)),
      () => this.read<string>('getGoogleAdId', (sdk, done) => sdk.getGoogleAdId(done)),
    );
  }

  /** The SDK's own identifier of this phone. */
  getAdid(): Observable<string> {
    return this.read<string>('getAdid', (sdk, done) => sdk.getAdid(done));
  }

  getAttribution(): Observable<unknown> {
    return this.read<unknown>('getAttribution', (sdk, done) => sdk.getAttribution(done));
  }

  getSdkVersion(): Observable<string> {
    return this.read<string>('getSdkVersion', (sdk, done) => sdk.getSdkVersion(done));
  }

  /** iOS only: shows the platform's question and answers the name of the status. */
  requestTrackingAuthorizationWithCompletionHandler(): Observable<string> {
    const operation = 'requestTrackingAuthorizationWithCompletionHandler';
    // Checked before the SDK is touched, so on other platforms there is no question and no log
    // line, just an error with code 403.
    if (this.nativeUtils.getPlatformId() !== NativePlatform.IOS) {
      const message = 'This operation is only available for iOS devices';
      return throwError((): FeatureError => ({ code: '403', operation, message }));
    }
    // The SDK answers a number that serves as the index: 0 gives the NotDetermined name and 3 the
    // Authorized one. A number outside 0 to 3 would give undefined.
    return this.read<number>(operation, (sdk, done) => sdk.requestTrackingAuthorization(done)).pipe(
      map((status) => TrackingAuthorizationStatus[status]),
    );
  }

  /** An operation without an answer. */
  private tell(operation: string, call: (sdk: AttributionSdk, plugin: AttributionPlugin) => void): Observable<Done> {
    // `done` follows as soon as the SDK call returns. Code 200 therefore means that the call was
    // made, not that the SDK has sent anything.
    return this.start<void>(operation, (plugin, done) => done(call(plugin.sdk, plugin))).pipe(
      map(() => ({ code: '200', operation })),
    );
  }

  /** A question; emits the plain answer. */
  private read<Answer>(
    operation: string,
    call: (sdk: AttributionSdk, done: (answer: Answer) => void) => void,
  ): Observable<Answer> {
    // Here the SDK itself calls `done`, so the stream has no answer until it does.
    return this.start<Answer>(operation, (plugin, done) => call(plugin.sdk, done));
  }

  /**
   * The common way into the base class for `tell` and `read`, so their log lines look alike.
   */
  private start<Answer>(operation: string, call: PluginCall<AttributionPlugin, Answer>): Observable<Answer> {
    // Logged when the method is called, even if nobody subscribes to the stream.
    log(line(operation, 'operation started'));
    return this.ask<Answer>(operation, call, {
      succeeded: line(operation, 'operation successful'),
      failed: line(operation, 'operation failed'),
    });
  }

  /**
   * The branches are functions so that just the chosen one runs; passing finished streams would
   * log the start of both operations. `operation` is used only for the log line and the error of
   * an unsupported platform.
   */
  private byPlatform<Answer>(
    operation: string,
    onIOS: () => Observable<Answer>,
    onAndroid: () => Observable<Answer>,
  ): Observable<Answer> {
    switch (this.nativeUtils.getPlatformId()) {
      case NativePlatform.IOS:
        return onIOS();
      case NativePlatform.ANDROID:
        return onAndroid();
      default:
        log(line(operation, 'operation failed, device type not supported'));
        // Emitted as an error of the stream, not thrown at the caller.
        return throwError((): FeatureError => ({ code: '500', operation }));
    }
  }
}
