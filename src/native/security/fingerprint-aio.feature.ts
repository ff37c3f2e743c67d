import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';

import { answeredSoon } from '../base/answered-soon';
import { FeatureResult } from '../base/feature-result';
import { log } from '../base/log';
import { NativeFeature } from '../base/native-feature';
import type { BiometricsPlugin } from '../native-host';

export enum BiometricType {
  FINGER = 'finger',
  FACE = 'face',
}

export interface BiometricPromptOptions {
  /** Whether the phone's PIN or pattern is refused as a way out. */
  disableBackup: boolean;
}

const biometricsMock: BiometricsPlugin = {
  isAvailable(done) {
    log('[FINGERPRINT AIO MOCK] biometrics are available');
    done(BiometricType.FINGER);
  },
  show(_options, done) {
    log('[FINGERPRINT AIO MOCK] biometrics validated');
    done({});
  },
};

/** The phone's own prompt for a finger or a face. */
@Injectable({ providedIn: 'root' })
export class FingerprintAioFeature extends NativeFeature<'nativePlugins.biometrics'> {
  readonly objectWindowMockPath = 'nativePlugins.biometrics';
  protected readonly mock = biometricsMock;

  /** Shows the prompt. The `data` of a failure is the plugin's error, with a numeric `code` from -100 to -113. */
  requestBiometrics(options: BiometricPromptOptions): Observable<FeatureResult> {
    return this.perform<unknown>(
      'show',
      (plugin, done, failed) => plugin.show({ ...options }, () => done({}), failed),
      {
        requested: '[FINGERPRINT AIO FEATURE] calling to show biometrics',
        succeeded: '[FINGERPRINT AIO FEATURE] Fingerprint Authentication successful',
        failed: '[FINGERPRINT AIO FEATURE] ERROR: Fingerprint AIO show:',
      },
    );
  }

  /** The kind that the phone has set up; fails when there is none. */
  isAvailable(): Observable<FeatureResult<BiometricType>> {
    return this.perform<BiometricType>(
      'isAvailable',
      (plugin, done, failed) => plugin.isAvailable((type) => done(type as BiometricType), failed),
      {
        requested: '[FINGERPRINT AIO FEATURE] checking if biometrics are available',
        succeeded: '[FINGERPRINT AIO FEATURE] Fingerprint Authentication supported',
        failed: '[FINGERPRINT AIO FEATURE] ERROR: Fingerprint AIO NOT SUPPORTED:',
      },
    ).pipe(answeredSoon());
  }
}
