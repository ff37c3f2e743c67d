import { inject, Injectable } from '@angular/core';
import { concatMap, map, type Observable, of, take } from 'rxjs';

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

  /** The names go at once; the stream removes the customer from the table of tokens. */
  forget(username: string | null): Observable<unknown> {
    for (const key of KEYS) this.store.removeItem(key);
    this.tokens.username = username;
    return this.tokens.removeUserFingerprintToken();
  }
}
