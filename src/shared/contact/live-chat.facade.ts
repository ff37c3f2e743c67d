/*
 * Opens a chat in three steps that build on each other: a token is generated, the token is
 * exchanged for an address, and the address goes to the system browser. A failure in one step
 * skips those after it and reaches the subscriber.
 */
import { inject, Injectable } from '@angular/core';
import { concatMap, map, type Observable } from 'rxjs';

import { EGainGenerateRequest } from '#api/records/relationship-manager/video-calls';
import { SystemBrowserService } from '#native/browsers/system-browser.service';

import { EGainApi, EGainPrivateApi } from './api/egain.api';

/** The chat with the bank, in the phone's browser. */
@Injectable({ providedIn: 'root' })
export class LiveChatFacade {
  private readonly browser = inject(SystemBrowserService);
  private readonly eGainApi = inject(EGainApi);
  private readonly eGainPrivateApi = inject(EGainPrivateApi);

  /** An address works once, so each chat requests its own. */
  getGeneratedURL(): Observable<string> {
    // `concatMap` starts the second request with the token of the first, so the two cannot run
    // side by side.
    return this.eGainApi.postGenerate({ body: new EGainGenerateRequest({ subject: 'Dashboard' }) }).pipe(
      concatMap(({ token }) => this.eGainPrivateApi.getUrl({ query: { token: String(token) } })),
      map(({ url = '' }) => url),
    );
  }

  openChat(): Observable<unknown> {
    return this.getGeneratedURL().pipe(concatMap((url) => this.browser.open(url)));
  }
}
