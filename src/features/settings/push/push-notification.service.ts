/*
 * Wraps the bank's requests about push tokens. The check and the registration each pass through
 * askInto with a store of their own and one common loader, and the getters offer read access to
 * those. Saving a token goes straight to its API and touches neither the loader nor a store.
 */
import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { type CncRegistration, SavePush } from '#api/records/notifications/push';
import { askInto } from '#core/records/load-into';
import { Loader } from '#core/records/loader';
import { FacadeStore } from '#core/records/response-store';

import { CncRegistrationTransactionPrivateApi } from '../api/cnc-registration-transaction-private.api';
import { SavePushPrivateApi } from '../api/save-push-private.api';

/** What the bank knows of this phone's push token. A caller gets the answer or the failure. */
@Injectable({ providedIn: 'root' })
export class PushNotificationService {
  private readonly registrationApi = inject(CncRegistrationTransactionPrivateApi);
  private readonly savePushApi = inject(SavePushPrivateApi);

  /**
   * Shared by the check and the registration, so loader$ does not tell which of the two is
   * running.
   */
  private readonly loader = new Loader();
  /**
   * Kept apart from the registration's store, so the answer to one request does not replace the
   * answer to the other.
   */
  private readonly isRegistered = new FacadeStore<unknown>();
  private readonly registered = new FacadeStore<CncRegistration>();

  get loader$() {
    return this.loader.isLoading$;
  }
  get checkIfRegisterResponse() {
    return this.isRegistered.toSecureResponse();
  }
  get cncRegistrationResponse() {
    return this.registered.toSecureResponse();
  }

  /**
   * Sends both tokens, so the bank can also be asked about a phone whose token has changed since
   * it was last told.
   */
  checkIfRegister(pushId: string, oldPushId: string): Observable<unknown> {
    const answer$ = this.registrationApi.getCheckIfRegister({ query: { pushId, oldPushId } });
    return askInto(this.isRegistered, answer$, this.loader);
  }

  /**
   * The answer is handed to the store, while the caller gets undefined: for the caller the value
   * only marks success.
   */
  registration(body: CncRegistration): Observable<void> {
    return askInto(this.registered, this.registrationApi.postRegisterDevice({ body }), this.loader).pipe(
      map(() => undefined),
    );
  }

  /**
   * Takes the new token first and the old one second; both are strings, so the compiler would not
   * notice a swap.
   */
  savePush(pushId: string, oldPushId: string): Observable<void> {
    const body = new SavePush({ pushId, oldPushId });
    return this.savePushApi.postSavePushPrivate({ body }).pipe(map(() => undefined));
  }
}
