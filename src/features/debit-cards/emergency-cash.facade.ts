/*
 * Loads whether emergency cash is registered and keeps the answer until it is reset or the
 * customer logs out. Readers get it through a getter that follows the current state.
 */
import { inject, Injectable } from '@angular/core';

import { resetOnLogout } from '#shared/session/session-end';
import { loadInto } from '#core/records/load-into';
import { Loader } from '#core/records/loader';
import { FacadeStore } from '#core/records/response-store';

import { EmergencyCashPrivateApi } from './api/emergency-cash-private.api';

class EmergencyCashState {
  readonly loader = new Loader();
  readonly isEmergencyCashServiceRegistered = new FacadeStore<boolean>();
}

/** Cash from a machine without a card. */
@Injectable({ providedIn: 'root' })
export class EmergencyCashFacade {
  private readonly emergencyCashApi = inject(EmergencyCashPrivateApi);
  /**
   * Not readonly, because reset replaces the whole object and so drops the answer and the loader
   * together.
   */
  private state = new EmergencyCashState();

  constructor() {
    resetOnLogout(() => this.reset());
  }

  get isEmergencyCashServiceRegistered() {
    return this.state.isEmergencyCashServiceRegistered.toSecureResponse();
  }

  reset(): void {
    this.state = new EmergencyCashState();
  }

  loadRegisteredEmergencyCash(): void {
    // Both are taken from the same state, so an answer that arrives after a reset fills the old
    // one.
    const { isEmergencyCashServiceRegistered, loader } = this.state;
    loadInto(isEmergencyCashServiceRegistered, this.emergencyCashApi.getRegistered(), loader);
  }
}
