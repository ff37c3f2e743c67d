/*
 * Exchanges messages with the watch through a native plugin and turns the plugin's callbacks into
 * observables. The three methods hand perform or ask, both inherited, a function that gets the
 * plugin and the callbacks to finish with. The mock has the plugin's shape and answers without a
 * watch.
 */
import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';

import { FeatureResult } from '../base/feature-result';
import { log } from '../base/log';
import { NativeFeature } from '../base/native-feature';
import type { WatchPlugin } from '../native-host';

const tag = '[WATCHCONNECTIVITY FEATURE]';
const mockTag = '[WATCHCONNECTIVITY MOCK]';

/**
 * Where there is a done callback, it runs before the mock returns. The receiver given to
 * setMessageListener is dropped, so no message comes in from here.
 */
const watchMock: WatchPlugin = {
  setMessageListener: () => log(`${mockTag} setMessageReceiverCallback`),
  sendMessage(_message, done) {
    log(`${mockTag} sendMessage`);
    done(undefined);
  },
  checkStatus(done) {
    log(`${mockTag} checkWatchStatus`);
    done({ status: 200, message: 'Watch connectivity available' });
  },
};

/** Messages from and to the app's companion on the watch. */
@Injectable({ providedIn: 'root' })
export class WatchConnectivityFeature extends NativeFeature<'nativePlugins.watch'> {
  readonly objectWindowMockPath = 'nativePlugins.watch';
  protected readonly mock = watchMock;

  /** The receiver gets every message for the rest of the run, outside this stream. */
  setMessageReceiverCallback(receiver: (message: unknown) => void): Observable<FeatureResult<void>> {
    // Done runs as soon as setMessageListener returns, so the result tells of the registration and
    // not of a message.
    return this.perform<void>(
      'setMessageReceiverCallback',
      (plugin, done) => done(plugin.setMessageListener(receiver, () => undefined)),
      { started: `${tag} setMessageReceiverCallback`, message: 'Success setting the message receiver callback' },
    );
  }

  /**
   * The plugin's reply is dropped and success carries no value. An error without a status gets the
   * code '500'; a status of 404 becomes the string '404'.
   */
  sendMessage(message: unknown): Observable<FeatureResult<void>> {
    const operation = 'sendMessage';
    return this.perform<void>(
      operation,
      (plugin, done, failed) =>
        plugin.sendMessage(
          message,
          () => done(),
          (error) => failed({ code: String(error?.status ?? 500), message: error?.message, operation }),
        ),
      { succeeded: `${tag} callback fired sendMessage`, message: 'Success sending message to iWatch' },
    );
  }

  /** The plugin's own status record. */
  checkWatchStatus(): Observable<unknown> {
    return this.ask<unknown>('checkWatchStatus', (plugin, done, failed) => plugin.checkStatus(done, failed), {
      started: `${tag} checkWatchStatus`,
    });
  }
}
