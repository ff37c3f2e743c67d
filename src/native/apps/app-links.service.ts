import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';

import { FeatureResult } from '../base/feature-result';
import { NativeFeature } from '../base/native-feature';
import type { AppLinksPlugin } from '../native-host';

/** A browser run is opened by its address, never by a link of the phone. */
const appLinksMock: AppLinksPlugin = { setListener: () => undefined };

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
