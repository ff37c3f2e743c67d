import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { resetOnLogout } from '#app/session/session-end';
import { askInto } from '#core/records/load-into';
import { Loader } from '#core/records/loader';
import { FacadeStore } from '#core/records/response-store';

import { IsDormantAuthApi } from '../auth/api/is-dormant-auth.api';

class OnBoardingState {
  readonly isUserDormantResponse = new FacadeStore<boolean>();
  readonly loader = new Loader();
  /** The user name of a dormant customer, who may keep it. */
  dormantUsername?: string;
  nafathError = '';
}

/** What becoming a customer, or becoming one again, has found out so far. */
@Injectable({ providedIn: 'root' })
export class OnBoardingFacade {
  private readonly isDormantApi = inject(IsDormantAuthApi);
  private state = new OnBoardingState();

  constructor() {
    resetOnLogout(() => (this.state = new OnBoardingState()));
  }

  get isUserDormantResponse() {
    return this.state.isUserDormantResponse.toSecureResponse();
  }
  get dormantUsername(): string | undefined {
    return this.state.dormantUsername;
  }
  set dormantUsername(username: string | undefined) {
    this.state.dormantUsername = username;
  }

  /** What the bank said about the last identity check that failed; the error pages show it until they close. */
  get retreiveNafathError(): string {
    return this.state.nafathError;
  }
  clearNafathError(): void {
    this.state.nafathError = '';
  }

  setIsDormantUser(isDormant: boolean): void {
    this.state.isUserDormantResponse.set(isDormant);
  }

  /** Asks whether the accounts of whoever is logged in must be woken first. The caller gets the answer or the failure. */
  getIsUserDormant(): Observable<boolean> {
    const { isUserDormantResponse, loader } = this.state;
    return askInto(
      isUserDormantResponse,
      this.isDormantApi.getIsDormantAuth().pipe(map((answer) => answer === true)),
      loader,
    );
  }
}
