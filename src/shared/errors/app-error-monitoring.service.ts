/*
 * Keeps a growing list of error entries in memory, publishes it to subscribers and hands its tail
 * to the app's storage. The stored log is read once at construction, and that first `publish` is
 * what lets `addError` record. Where the environment switches monitoring off, nothing is read,
 * recorded or emitted.
 */
import { inject, Injectable } from '@angular/core';
import { catchError, defaultIfEmpty, type Observable, of, ReplaySubject, take } from 'rxjs';

import { isMap } from '#core/http/request-values';
import { Response } from '#core/http/response';

import { environment } from '../environment/environment';
import { AppStoreService } from '../storage/app-store.service';
import { describeRequest } from './describe-error';

export interface ErrorEntry {
  message: string;
  /** Local time, as in "2026-03-05 09:07:00". */
  date: string;
  stack?: string;
  value: string;
}

const KEY = 'appErrorMonitoringId';
/**
 * Limits only what is stored: with 12 entries, subscribers get 12 and storage gets the last 10.
 */
const KEPT = 10;

/** Keeps the errors of this run, and the last ones on the device, where the environment allows it. */
@Injectable({ providedIn: 'root' })
export class AppErrorMonitoringService {
  private readonly storage = inject(AppStoreService);
  /**
   * Replays the latest list to a late subscriber, and emits nothing before the first `publish`.
   */
  private readonly log = new ReplaySubject<readonly ErrorEntry[]>(1);
  private entries?: readonly ErrorEntry[];

  readonly errors$: Observable<readonly ErrorEntry[]> = this.log.asObservable();

  constructor() {
    if (!environment.errorMonitoring) return;
    // An empty or failing read becomes null and so an empty list, because `publish` must run for
    // recording to begin.
    this.storage
      .getItem<string>(KEY)
      .pipe(
        take(1),
        defaultIfEmpty(null),
        catchError(() => of(null)),
      )
      .subscribe((stored) => this.publish(entriesOf(stored)));
  }

  addError(error: unknown): void {
    if (this.entries) this.publish([...this.entries, entryOf(error)]);
  }

  private publish(entries: readonly ErrorEntry[]): void {
    this.entries = entries;
    this.log.next(entries);
    this.storage.setItem(KEY, JSON.stringify(entries.slice(-KEPT)));
  }
}

function entryOf(error: unknown): ErrorEntry {
  const date = new Date().toLocaleString('sv-SE'); // the one locale that writes it as 2026-03-05 09:07:00
  if (error instanceof Response) {
    const { status, statusText } = error;
    return { message: `${status}: ${statusText}`, date, value: `${status}: ${describeRequest(error)}` };
  }
  // `Object` turns null and undefined into an empty object, so destructuring cannot throw. A
  // thrown text "x" has no `message`: it is recorded as "Unknown" with the value "x".
  const { message, stack } = Object(error) as Partial<Error>;
  return { message: message || 'Unknown', date, ...(stack ? { stack: String(stack) } : {}), value: String(error) };
}

/** A stored log that was written by something else counts as empty. */
function entriesOf(stored: string | null): ErrorEntry[] {
  const isText = (value: unknown) => typeof value === 'string' && value !== '';
  try {
    const entries: unknown = JSON.parse(stored ?? '[]');
    // One malformed entry discards the whole log; `stack` and `value` are not checked.
    const isLog =
      Array.isArray(entries) && entries.every((it) => isMap(it) && isText(it['message']) && isText(it['date']));
    return isLog ? entries : [];
  } catch {
    return [];
  }
}
