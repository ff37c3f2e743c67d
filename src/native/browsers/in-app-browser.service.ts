/*
 * Opens addresses through the in-app browser plugin and steers the windows that it returns. With
 * the plugin present, an address that is refused ends the stream with a 500 result before the
 * plugin sees it. The window that `open` answers is what the caller hands back to show, hide,
 * close or listen to it; those calls act on the window itself and need the plugin only for the
 * support check. A shared subject connects the removal of a listener with the streams that listen.
 */
import { Injectable } from '@angular/core';
import { filter, Observable, Subject, takeUntil } from 'rxjs';

import { FeatureResult } from '../base/feature-result';
import { log } from '../base/log';
import { NativeFeature } from '../base/native-feature';
import type { BrowserWindow, InAppBrowserPlugin } from '../native-host';
import { openFromBrowser, requireSafeAddress } from './safe-address';

/** Where the in-app browser shows a page. */
export enum InAppBrowserTarget {
  SELF = '_self',
  BLANK = '_blank',
  /** Leaves the app: the phone decides who opens the address. */
  SYSTEM = '_system',
}

const browserWindowMock: BrowserWindow = {
  show: () => log('[INAPPBROWSER MOCK] inappbrowser shown successfully'),
  hide: () => log('[INAPPBROWSER MOCK] inappbrowser hidden successfully'),
  close: () => log('[INAPPBROWSER MOCK] inappbrowser closed successfully'),
  addEventListener(name, receiver) {
    log(`[INAPPBROWSER MOCK] inappbrowser adding event listener (${name})`);
    // Reports the event once, during the registration itself, so a stream over the mock emits
    // while it is still being subscribed to.
    receiver({ type: name });
  },
  removeEventListener: (name) => log(`[INAPPBROWSER MOCK] inappbrowser removing event listener (${name})`),
};

const inAppBrowserMock: InAppBrowserPlugin = {
  open(url) {
    log('[INAPPBROWSER MOCK] link opened successfully');
    openFromBrowser(url);
    // The same object for every call, so removing a listener from one mocked window ends the
    // streams of that event for all of them.
    return browserWindowMock;
  },
};

const opened = {
  succeeded: '[INAPPBROWSER FEATURE] link opened successfully',
  failed: '[INAPPBROWSER FEATURE] link opening failed with message: ',
};

/** Opens addresses in a window that the app controls, or hands them to the phone. */
@Injectable({ providedIn: 'root' })
export class InAppBrowserService extends NativeFeature<'nativePlugins.inAppBrowser'> {
  readonly objectWindowMockPath = 'nativePlugins.inAppBrowser';
  protected readonly mock = inAppBrowserMock;
  /**
   * Keeps nothing: a removal reaches only the streams that are subscribed at that moment.
   */
  private readonly removed$ = new Subject<{ browser: BrowserWindow; name: string }>();

  /** Opens the address outside the app, such as a page of an app store. */
  openExternalLink(url: string): Observable<FeatureResult<boolean>> {
    return this.perform<boolean>(
      'open',
      (plugin, done) => {
        // Stands inside the call so that its exception fails the stream instead of being thrown at
        // the caller.
        requireSafeAddress(url);
        plugin.open(url, InAppBrowserTarget.SYSTEM, 'usewkwebview=yes');
        // Says only that the plugin's `open` returned without an exception; the window is not
        // passed on.
        done(true);
      },
      opened,
    );
  }

  /** Answers the window that shows the page. */
  open(
    url: string,
    target: InAppBrowserTarget,
    options: Record<string, string> = {},
  ): Observable<FeatureResult<BrowserWindow>> {
    // `{ location: 'no', zoom: 'yes' }` becomes `location=no,zoom=yes`. Nothing is escaped, so
    // names and values must not hold a comma or an equals sign.
    const optionText = Object.entries(options)
      .map((option) => option.join('='))
      .join(',');
    return this.perform<BrowserWindow>(
      'open',
      (plugin, done) => {
        requireSafeAddress(url);
        done(plugin.open(url, target, optionText));
      },
      { ...opened, message: 'Link opened successfully' },
    );
  }

  show(browser: BrowserWindow): Observable<FeatureResult> {
    return this.turn(browser, 'show', 'shown');
  }

  hide(browser: BrowserWindow): Observable<FeatureResult> {
    return this.turn(browser, 'hide', 'hidden');
  }

  close(browser: BrowserWindow): Observable<FeatureResult> {
    return this.turn(browser, 'close', 'closed');
  }

  /** Every event of that name until the subscriber leaves or the listener is removed. */
  addEventListener(browser: BrowserWindow, name: string): Observable<{ type: string }> {
    return this.listen<{ type: string }>(name, (_plugin, subscriber) => {
      log(`[INAPPBROWSER FEATURE] inappbrowser adding event listener (${name})`);
      // One constant for both calls, so that the removal names the very function that was added.
      const receiver = (event: { type: string }) => subscriber.next(event);
      browser.addEventListener(name, receiver);
      return () => {
        log(`[INAPPBROWSER FEATURE] inappbrowser removing event listener (${name})`);
        browser.removeEventListener(name, receiver);
      };
    }).pipe(
      takeUntil(this.removed$.pipe(filter((listener) => listener.browser === browser && listener.name === name))),
    );
  }

  /** Ends every subscription to that event of the window. */
  removeEventListener(browser: BrowserWindow, name: string): Observable<never> {
    return this.listen(name, (_plugin, subscriber) => {
      // The matching streams complete during this call, and their teardown takes the receivers off
      // the window. This stream then completes without a value, so waiting for a first one would
      // reject.
      this.removed$.next({ browser, name });
      subscriber.complete();
    });
  }

  private turn(browser: BrowserWindow, operation: 'show' | 'hide' | 'close', state: string): Observable<FeatureResult> {
    return this.perform<unknown>(
      operation,
      (_plugin, done) => {
        browser[operation]();
        // Whatever the window's method returns is dropped; the answer is an empty object once it
        // has come back without an exception.
        done({});
      },
      {
        succeeded: `[INAPPBROWSER FEATURE] inappbrowser ${state} successfully`,
        failed: `[INAPPBROWSER FEATURE] ${operation} inappbrowser failed with error: `,
      },
    );
  }
}
