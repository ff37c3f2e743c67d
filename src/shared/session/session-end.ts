import { inject, Injectable } from '@angular/core';
import { Subject } from 'rxjs';

/** How a session came to its end: the customer logged out, the bank refused it, or nobody used it. */
export type SessionEndReason = 'logout' | 'refused' | 'inactive';

/** Announces the end of every session, whatever road led there. Only the login facade ends sessions. */
@Injectable({ providedIn: 'root' })
export class SessionEnd {
  readonly ended$ = new Subject<SessionEndReason>();
  /** Emits when the bank is told of an end; the promise resolves once the session is over. Nothing may be tapped till then. */
  readonly leaving$ = new Subject<Promise<void>>();
}

/**
 * Makes a facade forget its customer when the session ends. Every facade that holds a customer's data calls it in its
 * constructor: `resetOnLogout(() => this.reset())`. The data of the customer can still be read while it runs.
 */
export function resetOnLogout(reset: () => void): void {
  inject(SessionEnd).ended$.subscribe(reset);
}
