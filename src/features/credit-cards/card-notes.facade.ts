import { inject, Injectable, signal } from '@angular/core';
import { catchError, EMPTY, map, type Observable } from 'rxjs';

import { Card } from '#api/records/credit-cards/card';
import { LoginFacade } from '#shared/session/login.facade';
import { AppStoreService } from '#shared/storage/app-store.service';

const STORAGE_KEY = 'card-notes';

type Notes = Readonly<Record<string, string>>;

/** The customer's notes on transactions. The bank keeps none, so they stay in this phone's secure storage. */
@Injectable({ providedIn: 'root' })
export class CardNotesFacade {
  private readonly loginFacade = inject(LoginFacade);
  private readonly store = inject(AppStoreService);
  private readonly notes = signal<Notes>({});

  constructor() {
    this.read()
      .pipe(catchError(() => EMPTY))
      .subscribe((notes) => this.notes.set(notes));
  }

  noteOn(card: Card, itemId: string | undefined): string {
    return this.notes()[this.keyOf(card, itemId)] ?? '';
  }

  /** An empty text removes the note. The storage is read first, so that a failed read never costs the other notes. */
  save(card: Card, itemId: string | undefined, text: string): void {
    const key = this.keyOf(card, itemId);
    this.read().subscribe((stored) => {
      const notes = Object.fromEntries(Object.entries({ ...stored, [key]: text.trim() }).filter(([, note]) => note));
      this.notes.set(notes);
      this.store.setItem(STORAGE_KEY, notes);
    });
  }

  private read(): Observable<Notes> {
    return this.store.getItem<Notes>(STORAGE_KEY).pipe(map((notes) => notes ?? {}));
  }

  /** A card's `id` may shift, its digits don't. */
  private keyOf({ number }: Card, itemId: string | undefined): string {
    return [this.loginFacade.userDataResponse.value?.userName, number?.slice(-4), itemId].join('/');
  }
}
