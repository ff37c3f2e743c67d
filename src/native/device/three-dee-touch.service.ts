import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';

import { FeatureResult, successResult } from '../base/feature-result';
import { log } from '../base/log';
import { NativeFeature } from '../base/native-feature';
import type { HomeShortcut, HomeShortcutsPlugin } from '../native-host';

const tag = '[THREE DEE TOUCH FEATURE]:';
const mockTag = '[QR THREE DEE TOUCH FEATURE MOCK]';

const homeShortcutsMock: HomeShortcutsPlugin = {
  isAvailable(done) {
    log(`${mockTag} isAvailable? true`);
    done(true);
  },
  configure(actions, done) {
    log([`${mockTag} configureQuickActions`, actions]);
    done();
  },
  onHomeIconPressed: () => log(`${mockTag} onHomeIconPressed`),
};

/** Shortcuts that the phone offers when the app's icon is pressed. */
@Injectable({ providedIn: 'root' })
export class ThreeDeeTouchService extends NativeFeature<'nativePlugins.homeShortcuts'> {
  readonly objectWindowMockPath = 'nativePlugins.homeShortcuts';
  protected readonly mock = homeShortcutsMock;

  isAvailable(): Observable<FeatureResult<boolean>> {
    return this.perform<boolean>('isAvailable', (plugin, done, failed) => plugin.isAvailable(done, failed), {
      started: `${tag} isAvailable`,
      succeeded: (available) => `${tag} isAvailable success, is it available?: ${available}`,
      failed: `${tag} getting isAvailable error`,
      message: 'Is it available?',
    });
  }

  configureQuickActions(actions: readonly HomeShortcut[]): Observable<FeatureResult<void>> {
    return this.perform<void>(
      'configureQuickActions',
      (plugin, done, failed) => plugin.configure(actions, done, failed),
      {
        started: `${tag} configureQuickActions`,
        succeeded: `${tag} configureQuickActions success`,
        failed: `${tag} getting configureQuickActions error`,
        message: 'Configured Actions',
      },
    );
  }

  /** Every start through a shortcut. Only the latest subscriber hears of it. */
  onHomeIconPressed(): Observable<FeatureResult<HomeShortcut>> {
    return this.listen<FeatureResult<HomeShortcut>>('onHomeIconPressed', (plugin, subscriber) => {
      log(`${tag} onHomeIconPressed init`);
      plugin.onHomeIconPressed = (shortcut) => {
        log([`${tag} onHomeIconPressed success: `, shortcut]);
        subscriber.next(successResult('onHomeIconPressed', shortcut, 'ThreeDeeTouchPayload has arrived'));
      };
    });
  }
}
