/*
 * Changes a user name on the device, in the store and among the fingerprint tokens; nothing is
 * written until the returned stream is subscribed to.
 */
import { inject, Injectable } from '@angular/core';
import { concatMap, Observable, take } from 'rxjs';

import { AppStoreService } from '#shared/storage/app-store.service';

import { FingerprintTokenStorage } from './fingerprint-token.storage';

/** Keeps the name that the phone logs in with in step with the bank. */
@Injectable({ providedIn: 'root' })
export class RememberedNameFacade {
  private readonly store = inject(AppStoreService);
  private readonly tokens = inject(FingerprintTokenStorage);

  rename(before: string, after: string): Observable<void> {
    return this.store.getItem<string>('username').pipe(
      take(1),
      concatMap((remembered) => {
        // Without a stored name the left side is undefined, so only the tokens are renamed; after
        // a match they are looked up by the stored spelling, whose case may differ from `before`.
        if (remembered?.toLowerCase() !== before.toLowerCase()) return this.tokens.rename(before, after);
        this.store.setItem('username', after);
        return this.tokens.rename(remembered, after);
      }),
    );
  }
}
