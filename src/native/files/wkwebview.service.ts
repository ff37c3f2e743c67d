import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';

import { FeatureResult } from '../base/feature-result';
import { log } from '../base/log';
import { NativeFeature } from '../base/native-feature';
import type { IosWebViewPlugin } from '../native-host';

const tag = '[WKWEBVIEW FEATURE]';

const iosWebViewMock: IosWebViewPlugin = {
  convertFileSrc(path) {
    log(['[WKWEBVIEW MOCK] convertFileSrc: ', path]);
    return path;
  },
  modifyHostname: () => log('[WKWEBVIEW MOCK] modifyHostname'),
  getModifyHostnameData() {
    log('[WKWEBVIEW MOCK] getModifyHostnameData');
    return {};
  },
};

/** Settings of the web view on iOS. Its mock is not switched with the others: activate it where it is needed. */
@Injectable({ providedIn: 'root' })
export class WKWebviewService extends NativeFeature<'nativePlugins.iosWebView'> {
  readonly objectWindowMockPath = 'nativePlugins.iosWebView';
  protected readonly mock = iosWebViewMock;

  /** The address by which the web view may load a file of the phone. */
  convertFileSrc(path: string): Observable<string> {
    return this.ask<string>('convertFileSrc', (plugin, done) => done(plugin.convertFileSrc(path)), {
      succeeded: (url) => [`${tag} convertFileSrc succeded, new url is: `, url],
      failed: `${tag} convertFileSrc failed with error: `,
    });
  }

  modifyHostname(first: string, second: string): Observable<FeatureResult<null>> {
    return this.perform<null>(
      'modifyHostname',
      (plugin, done) => {
        plugin.modifyHostname(first, second);
        done(null);
      },
      { succeeded: `${tag} modifyHostname succeded`, failed: `${tag} modifyHostname failed with error: ` },
    );
  }

  getModifyHostnameData(): Observable<FeatureResult> {
    return this.perform<unknown>('getModifyHostnameData', (plugin, done) => done(plugin.getModifyHostnameData()), {
      succeeded: (data) => [`${tag}: getModifyHostnameData success with data: `, data],
      failed: `${tag}: getModifyHostnameData failed with error: `,
    });
  }
}
