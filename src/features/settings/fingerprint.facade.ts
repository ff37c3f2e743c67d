/*
 * Lists, registers and removes the phones that may log in by finger or face, and keeps what this
 * phone stores in step with the bank. loadMainData() finds the current phone and leaves it in the
 * customer's state, where rememberRegisteredCustomer() looks for it, so a load must come first.
 * Registering gets a token from the bank and stores it here; removing this phone forgets the
 * customer again. Names come from the login's user data.
 */
import { inject, Injectable } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { catchError, concatMap, forkJoin, map, type Observable, of, take, tap, throwError } from 'rxjs';

import { OtpRequest } from '#api/records/common/otp';
import {
  MobileFingerprintRegistration,
  MultipleFingerprintUnregistration,
} from '#api/records/settings/device-credentials';
import { RegisteredBiometricDevice } from '#api/records/settings/devices';
import { ToldFailure } from '#core/http/response';
import type { MfaCheckResult } from '#core/records/mfa.service';
import { FacadeStore } from '#core/records/response-store';
import { TransactionalUtil } from '#core/records/transactional-util';
import { DeviceFeature } from '#native/device/device.feature';
import { BiometricType, FingerprintAioFeature } from '#native/security/fingerprint-aio.feature';
import type { OtpJourney } from '#shared/login-code/otp-journey';
import { LoginV2AuthApi } from '#shared/session/api/login-auth.api';
import { CustomerFacade } from '#shared/session/customer-facade';
import { LoginFacade } from '#shared/session/login.facade';
import { type CustomerNames, RememberedCustomer } from '#shared/session/remembered-customer';
import { AppStoreService } from '#shared/storage/app-store.service';

import { FingerPrivateApi } from './api/finger-private.api';

export type BiometricKind = 'FACEID' | 'FINGERPRINT';

export interface BiometricDevices {
  readonly currentDevice?: RegisteredBiometricDevice;
  readonly otherDevices: readonly RegisteredBiometricDevice[];
  /** False also for a registered phone that has lost its token, as after another customer's login. */
  readonly isActiveHere: boolean;
}

/**
 * Partial, because a sensor type other than these two has no entry and so counts as no kind.
 */
const kinds: Partial<Record<string, BiometricKind>> = {
  [BiometricType.FACE]: 'FACEID',
  [BiometricType.FINGER]: 'FINGERPRINT',
};

class FingerprintState {
  currentDevice?: RegisteredBiometricDevice;
  hasJustRegistered = false;
  readonly removal = new FacadeStore<MultipleFingerprintUnregistration>();
}

/** The phones on which the customer may log in with a finger or the face. The login page doesn't need it. */
@Injectable({ providedIn: 'root' })
export class FingerprintFacade extends CustomerFacade<FingerprintState> implements OtpJourney {
  private readonly biometrics = inject(FingerprintAioFeature);
  private readonly device = inject(DeviceFeature);
  private readonly fingerPrivateApi = inject(FingerPrivateApi);
  private readonly loginApi = inject(LoginV2AuthApi);
  private readonly loginFacade = inject(LoginFacade);
  private readonly remembered = inject(RememberedCustomer);
  private readonly store = inject(AppStoreService);
  private readonly transactions = inject(TransactionalUtil);
  private readonly translate = inject(TranslateService);

  constructor() {
    super(() => new FingerprintState());
  }

  get hasJustRegistered(): boolean {
    return this.state.hasJustRegistered;
  }

  /** Nothing where the phone has no sensor, or none that is set up. */
  getBiometricKind(): Observable<BiometricKind | undefined> {
    // A failed check is an answer here, not an error. startRegisterCurrentDevice() joins this with
    // the phone's id, and an error would break off the whole registration.
    return this.biometrics.isAvailable().pipe(
      map(({ data }) => kinds[data]),
      catchError(() => of(undefined)),
    );
  }

  loadMainData(): Observable<BiometricDevices> {
    // Taken at the call, so that a late answer is written to the state it was asked for, even if
    // this.state is another object by then.
    const { state } = this;
    const list$ = this.device
      .getDeviceUUID()
      .pipe(
        concatMap((uuid) =>
          uuid ? this.fingerPrivateApi.getListByUuid({ params: { uuid } }) : this.fingerPrivateApi.getList(),
        ),
      );
    // forkJoin emits when all three sources have completed, each with a value. A source that stays
    // open would hold the page back for good.
    return forkJoin([list$, this.isRemembered(), this.remembered.getFingerToken()]).pipe(
      map(([{ fingerprints = [] }, isRemembered, token]) => {
        const current = fingerprints.filter(({ current }) => current);
        // The mark of a fresh registration lasts until the next successful load.
        state.hasJustRegistered = false;
        // Exactly one entry must be flagged as current. With none or with two, no phone counts as
        // this one, and flagged entries are not among the other devices either.
        state.currentDevice = current.length === 1 ? current[0] : undefined;
        return {
          currentDevice: state.currentDevice,
          otherDevices: fingerprints.filter(({ current }) => !current),
          isActiveHere: !!state.currentDevice && isRemembered && !!token,
        };
      }),
    );
  }

  /** Checks the login code that a registration needs, without beginning the session anew. */
  doMfa(type: string, codeOTP: string): Observable<unknown> {
    const body = new OtpRequest({ codeOTP, purpose: 'LOGIN', type });
    // The pending check is forgotten after the bank has accepted the code. After a failure it
    // stays, so another code can be tried.
    return this.loginApi.putMfa({ body }).pipe(tap(() => this.loginFacade.forgetMfa()));
  }

  /** After the phone's prompt and the login code. A second registration of one phone replaces the first. */
  startRegisterCurrentDevice(): Observable<unknown> {
    const { state } = this;
    const names = this.names();
    // Each step needs the one before: the phone's id, the bank's token, then storing that token
    // under the names read at the start. A missing id or token ends in the translated failure. The
    // current device is not set here; the next loadMainData() does that.
    return forkJoin([this.device.getDeviceUUID(), this.getBiometricKind()]).pipe(
      concatMap(([uuid, biometricType]) => (uuid ? this.proceedRegister(uuid, biometricType) : this.fail())),
      concatMap(({ fingerToken }) =>
        fingerToken ? this.remembered.rememberFingerToken(names, fingerToken) : this.fail(),
      ),
      tap(() => (state.hasJustRegistered = true)),
    );
  }

  startUnregisterDevice(device: RegisteredBiometricDevice): Observable<MfaCheckResult> {
    return this.unregisterDevices([device]);
  }

  /** Several phones, or all, with one code. When this one is among them, it forgets the customer. */
  unregisterDevices(devices: readonly RegisteredBiometricDevice[]): Observable<MfaCheckResult> {
    const { username } = this.names();
    // A device without an id goes into the list as -1, so the list keeps the length and order of
    // the devices.
    const fingerPrintsToUnregister = devices.map(({ id = -1 }) => id);
    const body = new MultipleFingerprintUnregistration({ fingerPrintsToUnregister, alreadyExecuted: false });
    const { state } = this;
    return this.transactions.run({ ...this.fingerPrivateApi.multipleUnregistration, body, store: state.removal }).pipe(
      concatMap((result) => {
        // What the phone has stored is left alone unless the code was accepted and this phone is
        // in the list. Removing two other phones, for example, returns the result straight away.
        if (!result.isSuccessMfa || !devices.some(({ current }) => current)) return of(result);
        state.currentDevice = undefined;
        // Mapped back to the result, because the caller waits for the outcome of the code check
        // and not for that of the forgetting.
        return this.remembered.forgetOnly(username).pipe(map(() => result));
      }),
    );
  }

  /** Before a logout: a registered phone greets its customer at the next start. */
  rememberRegisteredCustomer(): void {
    const names = this.names();
    // Does nothing before a load has found this phone, or while the user data has no name.
    if (!this.state.currentDevice || !names.username) return;
    this.remembered.remember(names).subscribe(() => this.store.setItem('currentDeviceBiometric', true));
  }

  /**
   * Three calls in strict order: post the request, read the registration by the id just given,
   * then confirm it with SUCCESS. The answer to the last call is what the caller takes the token
   * from, and a failure on the way skips the rest.
   */
  private proceedRegister(uuid: string, biometricType?: BiometricKind): Observable<MobileFingerprintRegistration> {
    const phone = { uuid, biometricType, alreadyExecuted: false };
    const request = new MobileFingerprintRegistration({
      ...phone,
      type: 'REGISTER_MOBILE_FINGERPRINT',
      registerType: 'LMP',
    });
    const confirmation = new MobileFingerprintRegistration({ ...phone, state: 'SUCCESS' });
    return this.fingerPrivateApi
      .postRegister({ body: request })
      .pipe(
        concatMap(({ id = '' }) =>
          this.fingerPrivateApi
            .getRegisterById({ params: { id } })
            .pipe(concatMap(() => this.fingerPrivateApi.patchRegisterById({ params: { id }, body: confirmation }))),
        ),
      );
  }

  private fail(): Observable<never> {
    return throwError(() => new ToldFailure(this.translate.instant('private.biometric_id.failed')));
  }

  private isRemembered(): Observable<boolean> {
    // take(1) completes the stream, which the forkJoin in loadMainData() waits for.
    return this.store.getItem<string>('username').pipe(
      take(1),
      map((username) => username === this.names().username),
    );
  }

  private names(): CustomerNames {
    // Missing user data gives empty strings, which is why rememberRegisteredCustomer() checks the
    // username.
    const { userName = '', firstName = '', fullName = '' } = this.loginFacade.userDataResponse.value ?? {};
    return { username: userName, firstName, fullName };
  }
}
