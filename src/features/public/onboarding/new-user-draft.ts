import { inject, Injectable } from '@angular/core';
import { catchError, forkJoin, map, type Observable, of, take } from 'rxjs';

import { AppStoreService } from '#shared/storage/app-store.service';

import type { NewUser } from './user-creation';

const keys = { username: 'create-user-username', email: 'create-user-email', phone: 'create-user-phone' } as const;
/** Whose draft it is: a national id. */
const ownerKey = 'create-user-owner';

export type Draft = Omit<NewUser, 'password'>;

/** What somebody typed on the way to a user name. The phone keeps it for this person until the user is there. */
@Injectable({ providedIn: 'root' })
export class NewUserDraft {
  private readonly store = inject(AppStoreService);

  read(): Observable<Draft> {
    return forkJoin({
      username: this.readText(keys.username),
      email: this.readText(keys.email),
      phone: this.readText(keys.phone),
    });
  }

  keep({ username, email, phone }: Draft): void {
    this.store.setItem(keys.username, username);
    this.store.setItem(keys.email, email);
    this.store.setItem(keys.phone, phone);
  }

  /** Emits when nothing of anybody else is left. */
  changeOwner(id = ''): Observable<void> {
    return this.readText(ownerKey).pipe(
      map((owner) => {
        if (id && owner === id) return;
        this.forget();
        this.store.setItem(ownerKey, id);
      }),
    );
  }

  forget(): void {
    for (const key of Object.values(keys)) this.store.removeItem(key);
  }

  /** A storage that cannot be read has kept nothing. */
  private readText(key: string): Observable<string> {
    return this.store.getItem<string>(key).pipe(
      take(1),
      map((text) => text ?? ''),
      catchError(() => of('')),
    );
  }
}
