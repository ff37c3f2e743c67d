import { inject, Injectable } from '@angular/core';
import { concatMap, forkJoin, map, type Observable, of, take } from 'rxjs';

import { AppStoreService } from '#shared/storage/app-store.service';

import { FingerprintTokenStorage } from './fingerprint-token.storage';

export interface CustomerNames {
  username: string;
  firstName: string;
  fullName: string;
}

const KEYS = ['username', 'firstName', 'fullName', 'currentDeviceBiometric', 'fingerToken'];

/** The one customer whom this phone greets by name. A token for the finger or the face belongs to that name alone. */
@Injectable({ providedIn: 'root' })
export class RememberedCustomer {
  private readonly store = inject(AppStoreService);
  private readonly tokens = inject(FingerprintTokenStorage);

  /** Takes the place of whoever was remembered before. */
  remember(names: CustomerNames): Observable<void> {
    return this.store.getItem<string>('username').pipe(
      take(1),
      concatMap((before) => (before === names.username ? of(null) : this.forget(before))),
      map(() => Object.entries(names).forEach(([key, name]) => this.store.setItem(key, name))),
    );
  }

  /** Remembers the customer together with the token that the bank has given this phone. */
  rememberFingerToken(names: CustomerNames, fingerToken: string): Observable<void> {
    return this.remember(names).pipe(
      concatMap(() => {
        this.store.setItem('currentDeviceBiometric', true);
        this.store.setItem('fingerToken', fingerToken);
        this.tokens.username = names.username;
        return this.tokens.setUserFingerprintToken(fingerToken);
      }),
    );
  }

  /** The token of the remembered customer. An older app kept a single one, which counts while the table is empty. */
  getFingerToken(): Observable<string | null> {
    const read = (key: string) => this.store.getItem<string>(key).pipe(take(1));
    return forkJoin([read('username'), read('fingerToken'), this.tokens.isEmpty()]).pipe(
      concatMap(([username, single, isEmpty]) => {
        this.tokens.username = username;
        return isEmpty ? of(single) : this.tokens.getUserprintToken();
      }),
    );
  }

  /** Forgets this customer, and leaves another one whom the phone remembers alone. */
  forgetOnly(username: string): Observable<unknown> {
    return this.store.getItem<string>('username').pipe(
      take(1),
      concatMap((known) => {
        if (known === username) return this.forget(username);
        this.tokens.username = username;
        return this.tokens.removeUserFingerprintToken();
      }),
    );
  }

  /** The names go at once; the stream removes the customer from the table of tokens. */
  forget(username: string | null): Observable<unknown> {
    for (const key of KEYS) this.store.removeItem(key);
    this.tokens.username = username;
    return this.tokens.removeUserFingerprintToken();
  }
}
