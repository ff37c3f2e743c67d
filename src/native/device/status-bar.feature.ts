import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';

import { FeatureResult } from '../base/feature-result';
import { log, LogLine } from '../base/log';
import { NativeFeature } from '../base/native-feature';
import type { StatusBarPlugin } from '../native-host';

const statusBarMock: StatusBarPlugin = {
  overlayWebView: () => log('[STATUSBAR MOCK] setting statusbar webview overlay value'),
  setBackgroundColor: () => log('[STATUSBAR MOCK] setting statusbar color'),
  setDefaultStyle: () => log('[STATUSBAR MOCK] statusbar style set to default'),
  setLightContentStyle: () => log('[STATUSBAR MOCK] statusbar style set to lightcontent'),
};

/** The phone's own bar above the app. */
@Injectable({ providedIn: 'root' })
export class StatusBarFeature extends NativeFeature<'nativePlugins.statusBar'> {
  readonly objectWindowMockPath = 'nativePlugins.statusBar';
  protected readonly mock = statusBarMock;

  overlayWebView(overlay: boolean): Observable<FeatureResult<boolean>> {
    const started = `[STATUSBAR FEATURE] setting statusbar webview overlay value: ${overlay}`;
    return this.set('setStatusBar', overlay, started, (bar) => bar.overlayWebView(overlay));
  }

  setStatusBarBackgroundColor(hexColor: string): Observable<FeatureResult<string>> {
    const started = `[STATUSBAR FEATURE] setting statusbar color: ${hexColor}`;
    return this.set('setStatusBar', hexColor, started, (bar) => bar.setBackgroundColor(hexColor));
  }

  setStyleDefault(): Observable<FeatureResult> {
    const started = '[STATUSBAR FEATURE] setting statusbar style to default';
    return this.set<unknown>('styleDefault', {}, started, (bar) => bar.setDefaultStyle());
  }

  setStyleLightContent(): Observable<FeatureResult> {
    const started = '[STATUSBAR FEATURE] setting statusbar style to lightcontent';
    return this.set<unknown>('styleLightContent', {}, started, (bar) => bar.setLightContentStyle());
  }

  /** The plugin gives no answer: the value that was set is the answer. */
  private set<Value>(
    operation: string,
    value: Value,
    started: LogLine,
    apply: (bar: StatusBarPlugin) => void,
  ): Observable<FeatureResult<Value>> {
    return this.perform<Value>(
      operation,
      (bar, done) => {
        apply(bar);
        done(value);
      },
      { started },
    );
  }
}
