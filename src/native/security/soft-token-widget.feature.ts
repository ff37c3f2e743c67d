import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';

import { failureResult, FeatureResult } from '../base/feature-result';
import { putMember } from '../base/global-tree';
import { log } from '../base/log';
import { NativeFeature } from '../base/native-feature';
import type { PluginCall } from '../base/plugin-call';
import type { SoftTokenWidgetPlugin } from '../native-host';

const tag = '[SOFT TOKEN WIDGET FEATURE]';

const succeed = (state: string) => (done: (answer: unknown) => void) => {
  log(`[SOFT TOKEN WIDGET MOCK] Soft token widget ${state} successfully`);
  done(undefined);
};

const softTokenWidgetMock: SoftTokenWidgetPlugin = {
  start: (_configuration, done) => succeed('started')(done),
  enableOtp: succeed('enabled'),
  disableOtp: succeed('disabled'),
};

/** Shows the token's one-time password on the phone's home screen. */
@Injectable({ providedIn: 'root' })
export class SoftTokenWidgetFeature extends NativeFeature<'nativePlugins.softTokenWidget'> {
  readonly objectWindowMockPath = 'nativePlugins.softTokenWidget';
  protected readonly mock = softTokenWidgetMock;

  startPlugin(configuration: Record<string, unknown>): Observable<FeatureResult> {
    return this.run('startPlugin', 'started', 'failure loading token', (plugin, done, failed) =>
      plugin.start(configuration, () => done({}), failed),
    );
  }

  enableTokenOTP(): Observable<FeatureResult> {
    const failure = 'failure enabling widget as token OTP activated';
    return this.run('enableTokenOTP', 'enabled', failure, (plugin, done, failed) =>
      plugin.enableOtp(() => done({}), failed),
    );
  }

  disableTokenOTP(): Observable<FeatureResult> {
    return this.run('disableTokenOTP', 'disabled', 'failure disabling soft token widget', (plugin, done, failed) =>
      plugin.disableOtp(() => done({}), failed),
    );
  }

  /** Answers once that it listens, then at every tap on the widget. Only the latest subscriber hears of taps. */
  setWidgetOtpTapListener(): Observable<Pick<FeatureResult, 'code' | 'operation'>> {
    const operation = 'setWidgetOtpTapListener';
    log(`${tag} starting operation: ${operation}`);
    return new Observable((subscriber) => {
      if (!this.isSupported()) {
        return subscriber.error(failureResult(operation, 'Soft token widget plugin not supported'));
      }
      const redirectToOTP = () => subscriber.next({ code: '200', operation: 'widgetOtpTapDetected' });
      putMember(this.window, 'widgetMethods', { redirectToOTP });
      log(`${tag} Soft token tap listener set successfully`);
      subscriber.next({ code: '200', operation });
    });
  }

  private run(
    operation: string,
    state: string,
    failure: string,
    call: PluginCall<SoftTokenWidgetPlugin, unknown>,
  ): Observable<FeatureResult> {
    log(`${tag} starting operation: ${operation}`);
    return this.perform<unknown>(operation, call, {
      succeeded: `${tag} Soft token widget ${state} successfully`,
      failed: `${tag} ${failure}: `,
    });
  }
}
