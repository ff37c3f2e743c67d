/*
 * Hands an address to the plugin for the phone's browser once it has passed the same check as in
 * the in-app browser. The check runs inside the plugin call, so a refusal arrives as a 500 result
 * in the stream, just like an error that the plugin reports through its callback.
 */
import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';

import { FeatureResult } from '../base/feature-result';
import { log } from '../base/log';
import { NativeFeature } from '../base/native-feature';
import { stepLines } from '../base/plugin-call';
import type { SystemBrowserPlugin } from '../native-host';
import { openFromBrowser, requireSafeAddress } from './safe-address';

const systemBrowserMock: SystemBrowserPlugin = {
  open(url, done, failed) {
    log('[SYSTEM BROWSER FEATURE MOCK] open');
    // On an http or https page an empty address passes the earlier check, which resolves it to the
    // page itself, so it is turned down here.
    if (!url) {
      return failed('Incorrect number of arguments');
    }
    openFromBrowser(url);
    done(undefined);
  },
};

/** Opens addresses in the phone's own browser. */
@Injectable({ providedIn: 'root' })
export class SystemBrowserService extends NativeFeature<'nativePlugins.systemBrowser'> {
  readonly objectWindowMockPath = 'nativePlugins.systemBrowser';
  protected readonly mock = systemBrowserMock;

  /** Https, the app's own pages, phone calls and app stores; other addresses fail. */
  open(url: string): Observable<FeatureResult> {
    return this.perform<unknown>(
      'open',
      (plugin, done, failed) => {
        requireSafeAddress(url);
        // The plugin's own answer is dropped, so `data` is undefined in every success.
        plugin.open(url, () => done(undefined), failed);
      },
      { ...stepLines('[SYSTEM BROWSER FEATURE]: open'), message: 'Opened' },
    );
  }
}
