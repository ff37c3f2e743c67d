/*
 * Reads, writes and removes cookies through a plugin whose methods return promises, so the calls
 * here need no done or failed callback. Reading and setting go through ask and give the plugin's
 * answer itself; removing goes through perform and gives a result with a message. The log lines
 * for both kinds come from one helper, so they differ only by operation name.
 */
import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';

import { FeatureResult } from '../base/feature-result';
import { log } from '../base/log';
import { NativeFeature } from '../base/native-feature';
import type { CallLines } from '../base/plugin-call';
import type { Cookie, CookiesPlugin } from '../native-host';

const mockCookie: Cookie = { domain: 'example.com', path: '/', name: 'myCookie', value: 'valueOfCookie' };

/**
 * Builds a mock method with a fixed answer. The returned function takes no parameters, so the
 * cookie or query that a caller passes has no effect: getCookie gives myCookie whatever name was
 * asked for.
 */
const answerLater =
  <Answer>(operation: string, answer: Answer) =>
  (): Promise<Answer> => {
    log(`[COOKIES FEATURE MOCK] ${operation}`);
    // The log line is written at once but the answer comes 200 milliseconds later, so code run
    // against the mock must cope with waiting, and the promise never rejects.
    return new Promise((resolve) => setTimeout(() => resolve(answer), 200));
  };

const cookiesMock: CookiesPlugin = {
  getCapabilities: answerLater('getCapabilities', { cookies: true, _cached: true }),
  setCookie: answerLater('setCookie', mockCookie),
  getCookie: answerLater('getCookie', mockCookie),
  getAllCookies: answerLater('getAllCookies', [mockCookie]),
  removeCookie: answerLater('removeCookie', true),
  removeAllCookies: answerLater('removeAllCookies', true),
};

/**
 * The success line is a function because it carries the plugin's answer; the failure line is a
 * plain text.
 */
const lines = (operation: string): CallLines<unknown> => ({
  succeeded: (answer) => [`[COOKIES FEATURE]: ${operation} success:`, answer],
  failed: `[COOKIES FEATURE]: ${operation} error`,
});

/** The cookies of the web view. */
@Injectable({ providedIn: 'root' })
export class CookiesService extends NativeFeature<'nativePlugins.cookies'> {
  readonly objectWindowMockPath = 'nativePlugins.cookies';
  protected readonly mock = cookiesMock;

  getCapabilities(): Observable<Readonly<Record<string, boolean>>> {
    return this.ask('getCapabilities', (plugin) => plugin.getCapabilities(), lines('getCapabilities'));
  }

  setCookie(cookie: Cookie): Observable<unknown> {
    return this.ask('setCookie', (plugin) => plugin.setCookie(cookie), lines('setCookie'));
  }

  getCookie(query: Partial<Cookie>): Observable<Cookie> {
    return this.ask('getCookie', (plugin) => plugin.getCookie(query), lines('getCookie'));
  }

  getAllCookies(query: Partial<Cookie>): Observable<Cookie[]> {
    return this.ask('getAllCookies', (plugin) => plugin.getAllCookies(query), lines('getAllCookies'));
  }

  removeCookie(query: Partial<Cookie>): Observable<FeatureResult> {
    // The spread supplies the two log lines and message is added to them, since only a result
    // object has a place for it.
    return this.perform('removeCookie', (plugin) => plugin.removeCookie(query), {
      ...lines('removeCookie'),
      message: 'Success removing the Cookie',
    });
  }

  removeAllCookies(query: Partial<Cookie>): Observable<FeatureResult> {
    return this.perform('removeAllCookies', (plugin) => plugin.removeAllCookies(query), {
      ...lines('removeAllCookies'),
      message: 'Success removing all Cookies',
    });
  }
}
