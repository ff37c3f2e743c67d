import { Injectable } from '@angular/core';
import { fromEvent, map, Observable, tap } from 'rxjs';

import { FeatureResult } from '../base/feature-result';
import { log } from '../base/log';
import { NativeFeature } from '../base/native-feature';
import type { OrientationPlugin } from '../native-host';

const orientationMock: OrientationPlugin = {
  type: 'portrait-primary',
  async lock(type) {
    log(`[SCREEN-ORIENTATION MOCK] lock: ${type}`);
  },
  unlock: () => log('[SCREEN-ORIENTATION MOCK] unlock'),
};

/** Locks and follows how the phone is held. The types are those of the W3C standard, such as "portrait-primary". */
@Injectable({ providedIn: 'root' })
export class ScreenOrientationFeature extends NativeFeature<'screen.orientation'> {
  readonly objectWindowMockPath = 'screen.orientation';
  protected readonly mock = orientationMock;

  lock(type: string): Observable<FeatureResult> {
    return this.perform<unknown>('lock', (orientation) => orientation.lock(type).then(() => ({})), {
      requested: '[SCREEN-ORIENTATION FEATURE] locking',
      succeeded: '[SCREEN-ORIENTATION FEATURE] ScreenOrientation lock success',
      failed: '[SCREEN-ORIENTATION FEATURE] ERROR: ScreenOrientation locking:',
    });
  }

  unlock(): Observable<FeatureResult> {
    return this.perform<unknown>(
      'lock',
      (orientation, done) => {
        orientation.unlock();
        done({});
      },
      {
        requested: '[SCREEN-ORIENTATION FEATURE] unlocking',
        succeeded: '[SCREEN-ORIENTATION FEATURE] Success: unlocked',
      },
    );
  }

  /** The type after every turn of the phone. */
  onChange(): Observable<string> {
    return this.listen<string>('onchange', (_orientation, subscriber) => {
      log('[SCREEN-ORIENTATION FEATURE] adding listener in window');
      return fromEvent(this.window as EventTarget, 'orientationchange')
        .pipe(
          map(() => this.plugin?.type ?? ''),
          tap((type) => log(`NEXT: ${type}`)),
        )
        .subscribe(subscriber);
    });
  }
}
