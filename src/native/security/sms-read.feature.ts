import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';

import { failureResult, FeatureResult, successResult } from '../base/feature-result';
import { log, logError } from '../base/log';
import { NativeFeature } from '../base/native-feature';
import type { SmsRetrieverPlugin } from '../native-host';

export interface SmsMessage {
  /** The whole text. */
  msg: string;
}

const smsRetrieverMock: SmsRetrieverPlugin = {
  startWatch(received) {
    log('[SMS READ MOCK] sms received');
    received('<#>Your ExampleApp code is: 1234 Xv4Rk8Ln2Pq');
  },
  stopWatch: () => log('[SMS READ MOCK] sms watch stopped'),
};

/** Waits for the message with a one-time code and cuts the code out. None of its streams completes. */
@Injectable({ providedIn: 'root' })
export class SmsReadFeature extends NativeFeature<'nativePlugins.smsRetriever'> {
  readonly objectWindowMockPath = 'nativePlugins.smsRetriever';
  protected readonly mock = smsRetrieverMock;

  /** The next message. The watch then ends by itself; a subscriber that leaves earlier ends it with `stopSmsWatch`. */
  startSmsWatch(): Observable<FeatureResult<SmsMessage>> {
    return this.listen<FeatureResult<SmsMessage>>('startWatch', (plugin, subscriber) => {
      log('[SMS READ FEATURE]: watching started');
      plugin.startWatch(
        (msg) => {
          subscriber.next(successResult('startWatch', { msg }, 'SMS watch started'));
          log('[SMS READ FEATURE]: A SMS has been received, therefore, stopSmsWatch method will be called');
          this.stopSmsWatch().subscribe({
            error: (error: unknown) => subscriber.error(failureResult('startWatch', error)),
          });
        },
        (error) => {
          logError('[SMS READ FEATURE]: failed to start watching');
          subscriber.error(error);
        },
      );
    });
  }

  stopSmsWatch(): Observable<FeatureResult> {
    return this.listen<FeatureResult>('stopWatch', (plugin, subscriber) =>
      plugin.stopWatch(
        () => {
          log('[SMS READ FEATURE]: watching stopped');
          subscriber.next(successResult('stopWatch', {}, 'SMS watch stopped'));
        },
        (error) => {
          logError('[SMS READ FEATURE]: failed to stop watching');
          subscriber.error(error);
        },
      ),
    );
  }

  /** The first digits that stand in a row, as many as asked for. */
  parseSmsToOtp(sms: string | undefined, length: number): Observable<string> {
    return new Observable<string>((subscriber) => {
      const code = sms?.match(new RegExp(`\\d{${length}}`))?.[0];
      if (code) {
        subscriber.next(code);
        log('[SMS READ FEATURE] Success parsing the SMS to an OTP');
      } else {
        const error = new Error(`The message holds no code of ${length} digits`);
        logError(['[SMS READ FEATURE] OTP parsing error: ', error]);
        subscriber.error(failureResult('parseSmsToOtp', error));
      }
    });
  }
}
