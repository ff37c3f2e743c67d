import { inject, Injectable } from '@angular/core';
import { concatMap, map, type Observable } from 'rxjs';

import { QuiStorageService } from '#kit/services/provider-slots';
import { answeredSoon } from '#native/base/answered-soon';
import { SecureStorageFeature } from '#native/security/secure-storage.feature';
import { WebStorage } from '#native/storage/web-storage';

import { settings } from '../settings';

/** What the app keeps on the device. Secrets go to the phone's secure storage, whoever stores them. */
@Injectable({ providedIn: 'root' })
export class AppStoreService extends QuiStorageService {
  readonly kernStorage = inject(WebStorage);
  private readonly secrets = inject(SecureStorageFeature);

  /** The stored value, or null. Fails where a secure storage cannot be read, or keeps silent. */
  override getItem<T>(key: string): Observable<T | null> {
    return (
      isSecret(key) ? this.getSecret(key).pipe(answeredSoon<unknown>()) : this.kernStorage.getItem(key)
    ) as Observable<T | null>;
  }

  override setItem(key: string, value: unknown): void {
    const stored$: Observable<void> = isSecret(key)
      ? this.secrets.setItem(key, JSON.stringify(value ?? null))
      : this.kernStorage.setItem(key, value);
    stored$.subscribe();
  }

  override removeItem(key: string): void {
    if (isSecret(key)) this.secrets.removeItem(key).subscribe();
    this.kernStorage.removeItem(key).subscribe();
  }

  /** An older version of the app kept these in plain storage: what is found there is moved. */
  private getSecret(key: string): Observable<unknown> {
    const secret$ = this.secrets.getItem(key).pipe(map((text) => JSON.parse(text ?? 'null')));
    return this.kernStorage.getItem(key).pipe(
      concatMap((plain) => {
        if (plain === null) return secret$;
        return this.secrets.setItem(key, JSON.stringify(plain)).pipe(
          concatMap(() => this.kernStorage.removeItem(key)),
          map(() => plain),
        );
      }),
    );
  }
}

const isSecret = (key: string): boolean => settings.secretKeys.includes(key);
