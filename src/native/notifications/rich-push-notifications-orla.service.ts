/*
 * Wraps the plugin for rich push notifications: initialize, register, unregister and register
 * categories. Each method passes the plugin both a success and a failure callback. Registration
 * differs from the others: it goes through `ask`, checks the plugin's answer and builds its own
 * result, with the token and platform under `registrationData`. The mock answers at once and, on
 * registering, also calls the page function that the options name.
 */
import { Injectable } from '@angular/core';
import { map, Observable } from 'rxjs';

import { FeatureResult } from '../base/feature-result';
import { findMember } from '../base/global-tree';
import { log } from '../base/log';
import { NativeFeature } from '../base/native-feature';
import type { RichPushPlugin } from '../native-host';

const tag = '[RICH PUSH NOTIFICATIONS FEATURE]';
const mockTag = '[RICH PUSH NOTIFICATIONS MOCK]';
const mockPushIds = ['483920', '716254'];

export interface RichPushRegistration {
  token: string;
  platform: string;
}

/** The result of a registration, with what the server needs to reach this phone. */
export interface RichPushRegistrationResult extends Omit<FeatureResult, 'data'> {
  /**
   * Takes the place of `data`, which is removed from the base type; code that reads `data` finds
   * nothing here.
   */
  registrationData: RichPushRegistration;
}

/**
 * A function rather than a constant, because the callback named in the options has to be looked up
 * in the service's own window.
 */
const createRichPushMock = (window: object): RichPushPlugin => ({
  initialize(_options, done) {
    log(`${mockTag} initialize`);
    done(undefined);
  },
  register(options, done) {
    // A draw of 0.3 gives `483920`, one of 0.7 gives `716254`.
    const token = mockPushIds[Math.random() < 0.5 ? 0 : 1];
    log(`${mockTag} register, pushid is ${token}`);
    // The name comes with the options: it is looked up, never run as a script.
    const callback = findMember(window, String(options['ecb'] ?? ''));
    // The named function hears of the registration before `done` does. A name that leads to no
    // function is passed over, and the registration still succeeds.
    if (typeof callback === 'function') callback({ event: 'registered', regid: token });
    done({ token, platform: 'FCM' });
  },
  unregister(done) {
    log(`${mockTag} unregister`);
    done(undefined);
  },
  registerCategories(_categories, done) {
    log(`${mockTag} registerCategories`);
    done(undefined);
  },
});

/** The bank's push notifications with categories and rich content. */
@Injectable({ providedIn: 'root' })
export class RichPushNotificationsOrlaService extends NativeFeature<'nativePlugins.richPush'> {
  readonly objectWindowMockPath = 'nativePlugins.richPush';
  protected readonly mock = createRichPushMock(this.window);

  richPushOrlaInitialize(options: Record<string, unknown>): Observable<FeatureResult> {
    return this.perform<unknown>('initialize', (plugin, done, failed) => plugin.initialize(options, done, failed), {
      started: `${tag} Operation initialize: calling push notifications initialization`,
    });
  }

  /** Fails when the push service gives no token or no platform. */
  richPushOrlaRegister(options: Record<string, unknown>): Observable<RichPushRegistrationResult> {
    // A successful callback is not enough: a missing answer, or an empty token or platform, goes
    // to `failed`. `{ token: '1' }` alone thus ends as an error. Only the two checked fields are
    // passed on, so other fields of the answer are lost.
    return this.ask<RichPushRegistration>(
      'register',
      (plugin, done, failed) =>
        plugin.register(
          options,
          (answer) =>
            answer?.token && answer.platform
              ? done({ token: answer.token, platform: answer.platform })
              : failed(`${tag} Error, response from register operation is wrong`),
          failed,
        ),
      { started: [`${tag} Operation register: REGISTERING WITH OPTIONS `, options] },
    ).pipe(map((registrationData) => ({ code: '200', operation: 'register', registrationData })));
  }

  richPushOrlaUnregister(): Observable<FeatureResult> {
    return this.perform<unknown>('unregister', (plugin, done, failed) => plugin.unregister(done, failed), {
      started: `${tag} Operation unregister: UNREGISTERING`,
    });
  }

  richPushOrlaRegisterCategories(categories: readonly unknown[]): Observable<FeatureResult> {
    return this.perform<unknown>(
      'registerCategories',
      (plugin, done, failed) => plugin.registerCategories(categories, done, failed),
      { started: `${tag} Operation registerCategories: Registering categories` },
    );
  }
}
