import { signal, untracked, type WritableSignal } from '@angular/core';

import { resetOnLogout } from './session-end';

/**
 * The base of a facade that holds a customer's data. All of it lives in `state`, which starts afresh when the session
 * ends. A request that took its stores before that fills the old state, never the next customer's.
 */
export abstract class CustomerFacade<State> {
  private readonly current: WritableSignal<State>;

  protected constructor(private readonly createState: () => State) {
    this.current = signal(createState());
    resetOnLogout(() => this.reset());
  }

  /** A `computed` that reads it is worked out anew after a reset. */
  protected get state(): State {
    return this.current();
  }

  /** Forgets everything. A flow calls it when its journey starts. */
  reset(): void {
    untracked(() => this.current.set(this.createState()));
  }
}
