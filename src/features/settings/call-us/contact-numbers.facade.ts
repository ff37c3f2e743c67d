/*
 * Pairs each listed key with its phone line from the shared settings and emits the list once,
 * synchronously. The call-us page relies on that and needs a text for each key.
 */
import { Injectable } from '@angular/core';
import { type Observable, of } from 'rxjs';

import { settings } from '#shared/settings';

const keys = ['customerService', 'marketingAndSales'] as const;

export interface ContactNumber {
  readonly key: (typeof keys)[number];
  readonly phoneNumber: { readonly call: string; readonly display: string };
}

/** The bank's telephone numbers. */
@Injectable({ providedIn: 'root' })
export class ContactNumbersFacade {
  getListedNumbers(): Observable<ContactNumber[]> {
    return of(keys.map((key) => ({ key, phoneNumber: settings.phoneLines[key] })));
  }
}
