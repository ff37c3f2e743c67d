import { Injectable } from '@angular/core';
import { Observable, tap } from 'rxjs';

import { FeatureResult } from '../base/feature-result';
import { log } from '../base/log';
import { NativeFeature } from '../base/native-feature';
import type { ShareOptions, SharePlugin, ShareReport } from '../native-host';
import { downloadBrowserFile } from './browser-files';

const shareMock: SharePlugin = {
  share({ files = [] }, done) {
    log('[SHARE MOCK] sharing resource');
    files.forEach(downloadBrowserFile);
    done({ completed: true, app: 'Whatsapp' });
  },
};

/** Hands files or a text to the phone's share sheet. In a browser the files are downloaded. */
@Injectable({ providedIn: 'root' })
export class ShareFeature extends NativeFeature<'nativePlugins.share'> {
  readonly objectWindowMockPath = 'nativePlugins.share';
  protected readonly mock = shareMock;

  share(options: ShareOptions): Observable<FeatureResult<ShareReport>> {
    return this.perform<ShareReport>('share', (plugin, done, failed) => plugin.share(options, done, failed), {
      started: ['[SHARE FEATURE] SHARING WITH OPTIONS', options],
      succeeded: (report) => ['[SHARE FEATURE] Share completed? ', report?.completed],
      failed: '[SHARE FEATURE] Sharing failed with message: ',
    }).pipe(tap(({ data }) => log(['[SHARE FEATURE] Shared to app: ', data?.app])));
  }

  shareText(text: string): Observable<FeatureResult<ShareReport>> {
    return this.share({ message: text });
  }
}
