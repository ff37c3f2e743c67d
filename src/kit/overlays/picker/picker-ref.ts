import { signal } from '@angular/core';
import { ReplaySubject } from 'rxjs';

/** The handle of an open picker. The picker finds in it for whom it picks. */
export class QuiPickerRef<T = unknown> {
  private readonly closes = new ReplaySubject<void>(1);
  private readonly open = signal(true);
  /** Tells once that the picker is closed. */
  readonly closed$ = this.closes.asObservable();
  readonly isOpen = this.open.asReadonly();

  constructor(readonly owner: T) {}

  close(): void {
    if (!this.open()) return;
    this.open.set(false);
    this.closes.next();
    this.closes.complete();
  }
}
