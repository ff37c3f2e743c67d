import { inject, Injectable } from '@angular/core';
import { Subject } from 'rxjs';

/** How a session came to its end: it was left, the bank refused it, or nobody used it. */
export type SessionEndReason = 'logout' | 'refused' | 'inactive';

/** Announces the end of every session, whatever caused it. Only the login facade ends sessions. */
@Injectable({ providedIn: 'root' })
export class SessionEnd {
  readonly ended$ = new Subject<SessionEndReason>();
  /**
   * Emits when a logout is sent to the bank; the promise resolves once the session is over. Nothing may be tapped till
   * then.
   */
  readonly leaving$ = new Subject<Promise<void>>();
}

/**
 * Makes a facade forget its customer when the session ends. `CustomerFacade` calls it; any other holder of a
 * customer's data calls it in its constructor. The customer's data can still be read while `reset` runs.
 */
export function resetOnLogout(reset: () => void): void {
  inject(SessionEnd).ended$.subscribe(reset);
}
