/*
 * Gives the security pages access to the customer's biometric phones, registered devices and
 * password. The device methods pass straight through to the private APIs and keep nothing here,
 * whereas the password change hands a store from the facade's state to the transaction. The facade
 * is a root singleton and outlives each page, so the change password flow resets it on finishing.
 */
import { inject, Injectable } from '@angular/core';
import { concatMap, map, type Observable } from 'rxjs';

import { DeviceRest } from '#api/records/notifications/push';
import { ChangePassword } from '#api/records/settings/credentials';
import type { RegisteredBiometricDevice } from '#api/records/settings/devices';
import type { MfaCheckResult } from '#core/records/mfa.service';
import { FacadeStore } from '#core/records/response-store';
import { TransactionalUtil } from '#core/records/transactional-util';
import { UsersPrivateApi } from '#shared/customer/api/users-private.api';
import { LoggedUserPrivateApi } from '#shared/session/api/logged-user-private.api';
import { CustomerFacade } from '#shared/session/customer-facade';

import { CncPrivateApi } from '../api/cnc-private.api';
import { FingerPrivateApi } from '../api/finger-private.api';

class SecurityAndPrivacyState {
  /**
   * Typed as the request record, which carries both the current and the new password.
   */
  readonly changePassword = new FacadeStore<ChangePassword>();
}

/** The customer's password and devices. */
@Injectable({ providedIn: 'root' })
export class SecurityAndPrivacyFacade extends CustomerFacade<SecurityAndPrivacyState> {
  private readonly cncPrivateApi = inject(CncPrivateApi);
  private readonly fingerPrivateApi = inject(FingerPrivateApi);
  private readonly loggedUserApi = inject(LoggedUserPrivateApi);
  private readonly transactions = inject(TransactionalUtil);
  private readonly usersApi = inject(UsersPrivateApi);

  constructor() {
    // Passed as a factory, not as an instance, so the base class decides when a state is built.
    super(() => new SecurityAndPrivacyState());
  }

  /** The phones on which the customer logs in with a finger or the face. */
  loadFingerList(): Observable<RegisteredBiometricDevice[]> {
    // A reply without fingerprints becomes an empty list, which the security menu reads as
    // biometrics being off.
    return this.fingerPrivateApi.getList().pipe(map(({ fingerprints = [] }) => fingerprints));
  }

  loadDeviceList(): Observable<DeviceRest[]> {
    return this.cncPrivateApi.getRetrieveDeviceList();
  }

  /**
   * As in the three methods below, the push id tells the server which device is meant. The device
   * list is not loaded again here.
   */
  doMakePrimary(pushId: string): Observable<unknown> {
    return this.cncPrivateApi.postMakePrimary({ query: { pushId } });
  }

  doMakeNonPrimary(pushId: string): Observable<unknown> {
    return this.cncPrivateApi.postMakeNonPrimary({ query: { pushId } });
  }

  doActivateDevice(pushId: string, channels: string[]): Observable<unknown> {
    return this.cncPrivateApi.postActivateDevice({ query: { pushId, channels } });
  }

  doDeactivateDevice(pushId: string): Observable<unknown> {
    return this.cncPrivateApi.postDeactivateDevice({ query: { pushId } });
  }

  /**
   * Works in sequence: the logged-in user is fetched, the user's id becomes the owner in the
   * request, and only then does the transaction run. If the user cannot be fetched, no password is
   * sent. The endpoint is spread first, so body and store win over fields of the same name.
   */
  changePasswordFlow(currentPassword: string, newPassword: string): Observable<MfaCheckResult> {
    const store = this.state.changePassword;
    return this.loggedUserApi.getUsersPrivate().pipe(
      map(({ id }) => new ChangePassword({ currentPassword, newPassword, owner: id })),
      concatMap((body) => this.transactions.run({ ...this.usersApi.changePasswords, body, store })),
    );
  }
}
