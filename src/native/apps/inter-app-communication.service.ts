/*
 * Wraps the plugin that checks for, launches and listens to other apps, and turns its callbacks
 * into streams through `perform`. Both ways of launching share the private `launch`, which adds
 * the log lines and the message. The mock logs each call and launches nothing.
 */
import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';

import { FeatureResult } from '../base/feature-result';
import { log } from '../base/log';
import { NativeFeature } from '../base/native-feature';
import { stepLines } from '../base/plugin-call';
import type { AppReply, InterAppPlugin, LaunchedApp } from '../native-host';

const tag = '[INTERAPP COMMUNICATION FEATURE]:';
const mockTag = '[INTERAPP COMMUNICATION FEATURE MOCK]';

const interAppMock: InterAppPlugin = {
  isInstalled(_app, done) {
    log(`${mockTag} isAppInstalled`);
    // The mock counts every app as installed.
    done(undefined);
  },
  launch(_app, _options, done) {
    log(`${mockTag} launchApp`);
    // Success without a launched app, which is why the answer of a launch may be undefined.
    done(undefined);
  },
  setReplyListener: () => log(`${mockTag} setCallbackListener`),
};

type LaunchResult = Observable<FeatureResult<LaunchedApp | undefined>>;

/** Opens other apps and gets their answers. They are named by URL scheme on iOS and by package on Android. */
@Injectable({ providedIn: 'root' })
export class InterAppCommunicationService extends NativeFeature<'nativePlugins.interApp'> {
  readonly objectWindowMockPath = 'nativePlugins.interApp';
  protected readonly mock = interAppMock;

  /** Fails when the app is not installed. */
  isAppInstalled(app: string): Observable<FeatureResult<void>> {
    // The answer of the plugin is dropped: success itself means that the app is installed, and the
    // failure callback means that it is not.
    return this.perform<void>(
      'isAppInstalled',
      (plugin, done, failed) => plugin.isInstalled(app, () => done(), failed),
      { ...stepLines(`${tag} isAppInstalled`), message: 'Application is installed.' },
    );
  }

  launchApp(app: string, options: Record<string, unknown> = {}): LaunchResult {
    return this.launch('launchApp', (plugin, done, failed) => plugin.launch(app, options, done, failed));
  }

  /**
   * Unlike `launchApp`, this hands the plugin an address to use as the fallback.
   */
  launchAppOrFallbackUrl(app: string, options: Record<string, unknown>, fallbackUrl: string): LaunchResult {
    return this.launch('launchAppOrFallbackUrl', (plugin, done, failed) => {
      // `launchOrOpen` is optional in the plugin, and the mock has none. Its absence is reported
      // through the failure callback, so the caller sees it as an error of the stream.
      if (!plugin.launchOrOpen) return failed('This phone offers no fallback');
      plugin.launchOrOpen(app, options, fallbackUrl, done, failed);
    });
  }

  /** The receiver gets every answer of another app for the rest of the run, outside this stream. */
  setCallbackListener(receiver: (reply: AppReply) => void): Observable<FeatureResult<void>> {
    // Registers the receiver first and then calls `done` at once, so the result tells of the
    // registration and not of a reply.
    return this.perform<void>('setCallbackListener', (plugin, done) => done(plugin.setReplyListener(receiver)), {
      ...stepLines(`${tag} setCallbackListener`),
      message: 'Success setting the message receiver callback.',
    });
  }

  /**
   * `operation` names the call in the result and in the log lines; `call` does the actual work
   * with the plugin.
   */
  private launch(
    operation: string,
    call: (
      plugin: InterAppPlugin,
      done: (app: LaunchedApp | undefined) => void,
      failed: (error: unknown) => void,
    ) => void,
  ): LaunchResult {
    return this.perform<LaunchedApp | undefined>(operation, call, {
      ...stepLines(`${tag} ${operation}`),
      // The log line shows the identifier of the launched app, or undefined when the plugin names
      // none.
      succeeded: (launched) => [`${tag} ${operation} success: `, launched?.identifier],
      message: 'Application has been launched.',
    });
  }
}
