/*
 * Registers the phone for push notifications and passes on the messages that arrive. `register`
 * picks the options by platform, on Android after creating a channel, and stores the handle that
 * the plugin's `init` returns in `pushReference`. `registerOnMessageReceiver` listens on that
 * handle, so it fails unless a registration was begun before. Failures on the way to a
 * registration are reported under the operation `makeRegistration`. With the mock, whose handle
 * never calls a receiver, the class itself supplies one registration id and one message.
 */
import { inject, Injectable } from '@angular/core';
import { catchError, concat, defer, NEVER, Observable, switchMap, tap, throwError } from 'rxjs';

import { failureResult } from '../base/feature-result';
import { log } from '../base/log';
import { NativeFeature } from '../base/native-feature';
import { NativePlatform, NativeUtils } from '../base/native-utils';
import { fromCallbacks } from '../base/plugin-call';
import type { PushHandle, PushPlugin } from '../native-host';

export interface PushRegistrationOptions {
  channelId: string;
  channelname: string;
  iconName: string;
  iconColor: string;
  /** iOS: whether the push service's sandbox is used. */
  isSandboxed: boolean;
}

export enum PushFeatureEvent {
  registered = 'registered',
  message = 'message',
}

export interface PushRegistration {
  event: PushFeatureEvent.registered;
  regid: string;
}

export interface PushMessage {
  event: PushFeatureEvent.message;
  payload: unknown;
}

/**
 * The handle accepts receivers but never calls them. The `isMocked` branches below make up for
 * that; without them a mocked registration would wait for ever.
 */
const pushMock: PushPlugin = {
  createChannel: (done) => done(undefined),
  init: () => ({
    on: (event: string) => {
      if (event !== 'error') log('[PUSH MOCKS] [SUCCESS] Push notifications registered correctly');
    },
  }),
};
const mockRegistrationId = 'mock-registration-id';
const mockMessage = { payload: { clickedUrl: '', feedbackUrl: '', internalUrl: '', url: '' } };

/**
 * Gives errors from the channel, the plugin and an unknown platform one outer shape, so a caller
 * has a single operation name to check.
 */
const failRegistration = <Answer>(registration$: Observable<Answer>): Observable<Answer> =>
  registration$.pipe(catchError((error: unknown) => throwError(() => failureResult('makeRegistration', error))));

/** The phone's standard push notifications. Neither stream completes. */
@Injectable({ providedIn: 'root' })
export class PushNotificationsFeature extends NativeFeature<'nativePlugins.push'> {
  readonly objectWindowMockPath = 'nativePlugins.push';
  protected readonly mock = pushMock;
  private readonly nativeUtils = inject(NativeUtils);
  /** The latest registration; messages arrive through it. */
  private pushReference?: PushHandle;

  register(options: PushRegistrationOptions): Observable<PushRegistration> {
    // Deferred, so the plugin is looked up and the registration begun on subscription, and anew
    // for each subscriber.
    const registration$ = defer(() =>
      this.ensureSupportSync((plugin) => {
        log(['REGISTERING WITH OPTIONS', options]);
        return this.registerByPlatform(plugin, options);
      }),
    );
    // The registration completes after its one id, and `NEVER` then holds the stream open. An
    // error still passes through, because `concat` stops at it.
    return concat(registration$, NEVER);
  }

  registerOnMessageReceiver(): Observable<PushMessage> {
    return new Observable<PushMessage>((subscriber) => {
      log('[PUSH NOTIFICATIONS FEATURE] Registering OnmessageReceiver to listen Push notifications');
      // Checked at subscription, not when the method is called: the stream may be created early,
      // as long as `register` is subscribed to first.
      if (!this.pushReference) {
        const text = 'Push notifications are not registered, please, register push notifications first';
        log(`[PUSH NOTIFICATIONS FEATURE] ${text}`);
        return subscriber.error(failureResult('registerOnMessageReceiver', text));
      }
      const receive = (payload: unknown) => subscriber.next({ event: PushFeatureEvent.message, payload });
      this.pushReference.on('notification', (notification) => {
        log(['GOT NOTIFICATION:', notification]);
        // Only `additionalData` is passed on; title, text and the rest of the notification are
        // dropped. It is `undefined` if the plugin sends no notification object.
        receive(notification?.additionalData);
      });
      log('[PUSH NOTIFICATIONS FEATURE] On message listener registered, waiting for push notifications');
      // Sent after the listener is bound, as the mock handle brings no message of its own.
      if (this.isMocked) {
        log('[PUSH MOCK]GOT NOTIFICATION');
        receive(mockMessage);
      }
    });
  }

  private registerByPlatform(plugin: PushPlugin, options: PushRegistrationOptions): Observable<PushRegistration> {
    const { iconName: icon, iconColor, isSandboxed } = options;
    switch (this.nativeUtils.getPlatformId()) {
      case NativePlatform.ANDROID:
        // The registration waits for the channel's answer. If the channel fails, `switchMap` is
        // never reached and `init` is not called.
        return createChannel(plugin, options).pipe(
          switchMap(() =>
            this.makeRegistration(plugin, {
              android: { icon, iconColor, forceShow: true, clearBadge: true, sound: true, vibrate: true },
            }),
          ),
        );
      case NativePlatform.IOS:
        return this.makeRegistration(plugin, {
          ios: { alert: 'true', badge: 'true', sound: 'true', fcmSandbox: isSandboxed },
        });
      default:
        // The error is wrapped once more: the outer failure names `makeRegistration`, and its
        // `data` holds this object with `registerByPlatform`.
        return throwError(() => ({
          code: '500',
          message: 'Platform not recognized',
          operation: 'registerByPlatform',
        })).pipe(failRegistration);
    }
  }

  private makeRegistration(plugin: PushPlugin, options: Record<string, unknown>): Observable<PushRegistration> {
    return new Observable<PushRegistration>((subscriber) => {
      log('[PUSH NOTIFICATION][PUSH REGISTRATION] initiating push notifications registration with google');
      // Completes after the first id, so a later `registration` or `error` event of the same
      // handle no longer reaches this subscriber.
      const finish = (regid: string) => {
        subscriber.next({ event: PushFeatureEvent.registered, regid });
        subscriber.complete();
      };
      // The handle is kept as soon as `init` returns, before the service has answered. Registering
      // again replaces it, while message streams opened earlier stay bound to the old handle; they
      // have to be subscribed to anew.
      this.pushReference = plugin.init(options);
      this.pushReference.on('registration', (answer) => finish(answer?.registrationId));
      this.pushReference.on('error', (error) => subscriber.error(failureResult('makeRegistration', error)));
      if (this.isMocked) finish(mockRegistrationId);
    }).pipe(failRegistration);
  }
}

/**
 * The plugin takes both callbacks before the channel itself. `channelname` becomes the channel's
 * description, and `id` is what tells channels apart.
 */
function createChannel(plugin: PushPlugin, options: PushRegistrationOptions): Observable<unknown> {
  const channel = {
    id: options.channelId,
    description: options.channelname,
    importance: 5,
    vibration: true,
    visibility: 1,
  };
  return fromCallbacks<unknown>((done, failed) => plugin.createChannel(done, failed, channel)).pipe(
    tap(() => log('[PUSH NOTIFICATION][PUSH REGISTRATION][SUCCESS] Push notification channel created successfully')),
    failRegistration,
  );
}
