/*
 * Copies, reads and clears clipboard text through the plugin or its mock. Copy and clear report a
 * result, while paste hands over the bare text. Each method first writes its started line through
 * start, which also returns the lines for success and failure.
 */
import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';

import { FeatureResult } from '../base/feature-result';
import { log } from '../base/log';
import { NativeFeature } from '../base/native-feature';
import type { ClipboardPlugin } from '../native-host';

const tag = '[CLIPBOARD FEATURE]';

const clipboardMock: ClipboardPlugin = {
  // Gives back whatever log returns, which copy then passes to done; the text to copy is ignored.
  copy: () => log('[CLIPBOARD MOCK] copy'),
  paste: (done) => done('text previously copied'),
  clear: () => log('[CLIPBOARD MOCK] clear'),
};

/** The phone's clipboard. */
@Injectable({ providedIn: 'root' })
export class ClipboardService extends NativeFeature<'nativePlugins.clipboard'> {
  readonly objectWindowMockPath = 'nativePlugins.clipboard';
  protected readonly mock = clipboardMock;

  copy(text: string): Observable<FeatureResult<void>> {
    // The start call is an argument, so its line is logged when copy is called, before perform
    // runs and whether or not anybody subscribes.
    return this.perform<void>('copy', (plugin, done) => done(plugin.copy(text)), this.start('copy'));
  }

  /** The text itself. */
  paste(): Observable<string> {
    return this.ask<string>('paste', (plugin, done) => plugin.paste(done), this.start('paste'));
  }

  clear(): Observable<FeatureResult<void>> {
    return this.perform<void>('clear', (plugin, done) => done(plugin.clear()), this.start('clear'));
  }

  /**
   * The line leaves its second bracket open for the outcome to close: copy gives "[CLIPBOARD
   * FEATURE][copy operation started]".
   */
  private start(operation: string): { succeeded: string; failed: string } {
    const line = `${tag}[${operation} operation`;
    log(`${line} started]`);
    return { succeeded: `${line} successful]`, failed: `${line} failed]` };
  }
}
