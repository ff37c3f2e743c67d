import { inject, Injectable } from '@angular/core';
import { map, type Observable, take } from 'rxjs';

import { isMap } from '#core/http/request-values';
import { AppStoreService } from '#shared/storage/app-store.service';

/** The entry lies in the phone's secure storage, see the secret keys in the app's settings. */
const ENTRY = 'fingerprintTokens';

type Tokens = Record<string, { fingerToken?: string }>;

/** The tokens with which several customers of one phone log in with a finger or the face. */
@Injectable({ providedIn: 'root' })
export class FingerprintTokenStorage {
  private readonly store = inject(AppStoreService);

  /** Whose token is meant. */
  username: string | null = null;

  getUserprintToken(): Observable<string | null> {
    return this.read().pipe(map((tokens) => tokens[this.username ?? '']?.fingerToken ?? null));
  }

  isEmpty(): Observable<boolean> {
    return this.read().pipe(map((tokens) => !Object.values(tokens).some(({ fingerToken }) => fingerToken)));
  }

  setUserFingerprintToken(fingerToken: string): Observable<void> {
    return this.read().pipe(
      map((tokens) =>
        this.write({ ...tokens, [this.username ?? '']: { ...tokens[this.username ?? ''], fingerToken } }),
      ),
    );
  }

  /** Gives null when there was no token to remove. */
  removeUserFingerprintToken(): Observable<void | null> {
    return this.read().pipe(
      map((tokens) => {
        const { fingerToken, ...others } = tokens[this.username ?? ''] ?? {};
        return fingerToken ? this.write({ ...tokens, [this.username ?? '']: others }) : null;
      }),
    );
  }

  /** A token stays with its customer under a new name. */
  rename(before: string, after: string): Observable<void> {
    return this.read().pipe(
      map(({ [before]: entry, ...others }) => {
        if (entry) this.write({ ...others, [after]: entry });
      }),
    );
  }

  /** The stored table, or null for a text that is none. */
  parseStorageData(text: string | null): Tokens | null {
    try {
      const tokens: unknown = JSON.parse(text ?? '');
      return isMap(tokens) ? (tokens as Tokens) : null;
    } catch {
      return null;
    }
  }

  private read(): Observable<Tokens> {
    return this.store.getItem<string>(ENTRY).pipe(
      take(1),
      map((text) => this.parseStorageData(text) ?? {}),
    );
  }

  private write(tokens: Tokens): void {
    this.store.setItem(ENTRY, JSON.stringify(tokens));
  }
}
