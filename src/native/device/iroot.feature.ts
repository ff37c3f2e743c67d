import { Injectable } from '@angular/core';
import { defer, Observable, tap } from 'rxjs';

import { answeredSoon } from '../base/answered-soon';
import { log } from '../base/log';
import { NativeFeature } from '../base/native-feature';
import { fromCallbacks } from '../base/plugin-call';
import type { RootDetectionPlugin } from '../native-host';

const rootDetectionMock: RootDetectionPlugin = {
  isRooted(done) {
    log('[IROOT MOCK]');
    done(false);
  },
};

/** Finds out whether the phone's protection was removed. */
@Injectable({ providedIn: 'root' })
export class IRootFeature extends NativeFeature<'nativePlugins.rootDetection'> {
  readonly objectWindowMockPath = 'nativePlugins.rootDetection';
  protected readonly mock = rootDetectionMock;

  /** True on a rooted or jailbroken phone. Fails with the plugin's own error, or when it keeps silent. */
  isRooted(): Observable<boolean> {
    return defer(() =>
      this.ensureSupportSync((plugin) => fromCallbacks<boolean>((done, failed) => plugin.isRooted(done, failed))),
    ).pipe(
      answeredSoon(),
      tap((rooted) => log(`[IROOT FEATURE] isJailbroken: ${rooted}`)),
    );
  }
}
