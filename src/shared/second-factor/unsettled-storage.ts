/*
 * Hands each customer a list of entries that all lie under one storage key, told apart by a digest
 * of the customer's name. The whole table is held in one promise: load filters it, while change
 * replaces it with its next version and waits until the write has been tried. Entries that are a
 * day old or older drop out whenever the table is read.
 */
import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';

import { hashOf } from '#core/http/request-values';
import type { UnsettledEntry, UnsettledList } from '#core/records/transaction-desk';
import { WebStorage } from '#native/storage/web-storage';

const KEY = 'unsettled-transactions';
const DAY_MS = 24 * 60 * 60 * 1000;

type Stored = UnsettledEntry & { readonly customer: string };

/** Keeps unsettled transactions on the device for a day, with no name, number or amount. */
@Injectable({ providedIn: 'root' })
export class UnsettledStorage {
  private readonly storage = inject(WebStorage);
  /** Read once and changed in turn. If the device cannot store it, it still lasts while the app runs. */
  private stored?: Promise<readonly Stored[]>;

  listOf(customerName: string): UnsettledList {
    const hashed = digest(customerName);
    return {
      load: async () => {
        const customer = await hashed;
        return (await this.current()).filter((entry) => entry.customer === customer);
      },
      change: async (change) => {
        const customer = await hashed;
        // Assigned at once, without waiting for the write, so a second change builds on the result
        // of the first. Otherwise both could start from the same table and one would be lost.
        this.stored = this.current().then((all) => {
          const own = change(all.filter((entry) => entry.customer === customer));
          const others = all.filter((entry) => entry.customer !== customer);
          return this.write([...others, ...own.map((entry) => ({ ...entry, customer }))]);
        });
        await this.stored;
      },
    };
  }

  private async current(): Promise<Stored[]> {
    this.stored ??= firstValueFrom(this.storage.getItem(KEY)).then(
      (value) => (Array.isArray(value) ? value : []),
      () => [],
    );
    // A null entry or one without a time gives NaN, which is not below DAY_MS, so it is dropped as
    // well.
    return (await this.stored).filter((entry) => Date.now() - entry?.time < DAY_MS);
  }

  private async write(all: readonly Stored[]): Promise<readonly Stored[]> {
    const written$ = all.length ? this.storage.setItem(KEY, all) : this.storage.removeItem(KEY);
    await firstValueFrom(written$).catch(() => undefined);
    return all;
  }
}

/** Pages without a secure origin have no SHA-256. */
async function digest(name: string): Promise<string> {
  const text = `${KEY}:${name}`;
  if (!crypto.subtle) return hashOf(text);
  const bytes = await crypto.subtle.digest('SHA-256', new TextEncoder().encode(text));
  return btoa(String.fromCharCode(...new Uint8Array(bytes)));
}
