import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { QuiStorageService } from '#kit/services/provider-slots';

const CONFIGURED = 'isCardConfigured';

/** The set-up of a debit card. */
@Injectable({ providedIn: 'root' })
export class ConfigureCardFacade {
  private readonly storage = inject(QuiStorageService);

  /** "true" once a card was set up on this phone, otherwise empty. */
  getIsCardConfigured(): Observable<string> {
    return this.storage.getItem<string>(CONFIGURED).pipe(map((stored) => String(stored ?? '')));
  }
}
