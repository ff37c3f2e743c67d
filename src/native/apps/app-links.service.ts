import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';

import { FeatureResult } from '../base/feature-result';
import { NativeFeature } from '../base/native-feature';
import type { AppLinksPlugin } from '../native-host';

/** In a browser, `openAppLink('/accounts?accountId=1')` in the console plays a link of the phone. */
const appLinksMock: AppLinksPlugin = {
  setListener: (receiver) => void Object.assign(window, { openAppLink: (url: string) => receiver({ url }) }),
};

/** The links of other apps that open this one. */
@Injectable({ providedIn: 'root' })
export class AppLinksService extends NativeFeature<'nativePlugins.appLinks'> {
  readonly objectWindowMockPath = 'nativePlugins.appLinks';
  protected readonly mock = appLinksMock;

  /** The receiver gets every such link for the rest of the run, outside this stream. */
  setAppLinksCallbackListener(receiver: (link: { url: string }) => void): Observable<FeatureResult<void>> {
    return this.perform<void>('setAppLinksCallbackListener', (plugin, done) => done(plugin.setListener(receiver)), {
      message: 'Success setting the app links callback',
    });
  }
}
