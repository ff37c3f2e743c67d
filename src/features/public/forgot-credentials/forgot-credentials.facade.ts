import { inject, Injectable } from '@angular/core';
import { concatMap, defer, from, map, type Observable, tap } from 'rxjs';

import { OtpValidationRequest } from '#api/records/common/otp';
import type { MfaValidationInfoResponse } from '#api/records/common/second-factor';
import { ResetPasswordRequest } from '#api/records/public/recovery';
import {
  CardValidationRequest,
  type CheckIdResponseNew,
  CheckUserIdRequest,
  type CheckUserIdResponse,
  RegisterCheckIdRequest,
} from '#api/records/public/registration';
import { askInto } from '#core/records/load-into';
import { Loader } from '#core/records/loader';
import { FacadeStore } from '#core/records/response-store';
import { AppService } from '#shared/application/app.service';
import { EncryptionToServerUtil } from '#shared/encryption/encryption-to-server.util';
import type { OtpJourney } from '#shared/login-code/otp-journey';

import { ForgotIdAuthApi } from './api/forgot-id-auth.api';
import { ResetPasswordAuthApi } from './api/reset-password-auth.api';
import { ResetPasswordPublicApi } from './api/reset-password-public.api';

export enum ForgotCredentialsType {
  FORGOT_USERNAME = 'forgotUsername',
  FORGOT_PASSWORD = 'forgotPassword',
}

/** A card of the customer: one of the two numbers, the other one null. */
export interface ShownCard {
  atmCardNumber: string | null;
  creditCardNumber: string | null;
  /** The PIN. */
  password: string;
  /** "ATM" or "CCARD". */
  type: string;
}

class ForgotCredentialsState {
  readonly loader = new Loader();
  readonly nationalId = new FacadeStore<string>();
  readonly verifyCardData = new FacadeStore<MfaValidationInfoResponse>();
  typeOfCredentials?: ForgotCredentialsType;
  /** The user name that the customer had forgotten. */
  username = '';
}

/** What the way to new credentials has found out so far. */
@Injectable({ providedIn: 'root' })
export class ForgotCredentialsFacade implements OtpJourney {
  private readonly appService = inject(AppService);
  private readonly encryption = inject(EncryptionToServerUtil);
  private readonly forgotIdApi = inject(ForgotIdAuthApi);
  private readonly resetPasswordApi = inject(ResetPasswordAuthApi);
  private readonly resetPasswordPublicApi = inject(ResetPasswordPublicApi);
  private state = new ForgotCredentialsState();

  get typeOfCredentials(): ForgotCredentialsType | undefined {
    return this.state.typeOfCredentials;
  }
  set typeOfCredentials(type: ForgotCredentialsType) {
    this.state.typeOfCredentials = type;
  }
  get username(): string {
    return this.state.username;
  }
  get verifyCardData() {
    return this.state.verifyCardData.toSecureResponse();
  }
  get otpReceiver(): MfaValidationInfoResponse | undefined {
    return this.verifyCardData.value;
  }

  /** The id that was given last, here or on the page before: the customer need not type it again. */
  get nationalId() {
    return this.state.nationalId.toSecureResponse();
  }
  setNationalId(id: string): void {
    this.state.nationalId.set(id);
  }

  /** Asks the bank whether this person has a user name. */
  checkNationalId(id: string, enrollmentReference?: string): Observable<CheckIdResponseNew> {
    return this.withFreshToken(() =>
      this.resetPasswordPublicApi.postId({ body: new RegisterCheckIdRequest({ id, enrollmentReference }) }),
    );
  }

  /** Asks the bank whether it knows this user name, and with what its owner can prove who they are. */
  checkUserId(userId: string, enrollmentReference?: string): Observable<CheckUserIdResponse> {
    return this.withFreshToken(() =>
      this.resetPasswordPublicApi.postUserId({ body: new CheckUserIdRequest({ userId, enrollmentReference }) }),
    );
  }

  /** Shows the bank a card and its PIN, which never leave the phone readable. */
  verifyCard({ atmCardNumber, creditCardNumber, password, type }: ShownCard): Observable<MfaValidationInfoResponse> {
    const validate$ = from(this.encryption.prepare()).pipe(
      map(() => ({
        atmCardNumber: this.encrypt(atmCardNumber),
        creditCardNumber: this.encrypt(creditCardNumber),
        password: this.encrypt(password),
        type,
      })),
      concatMap((card) =>
        this.withFreshToken(() => this.resetPasswordApi.postValidate({ body: new CardValidationRequest(card) })),
      ),
    );
    return askInto(this.state.verifyCardData, validate$, this.state.loader);
  }

  /** Checks the code of the recovery. `type` is "OTP" or "TOKEN". */
  doMfa(type: string, codeOTP: string): Observable<unknown> {
    const { state } = this;
    if (state.typeOfCredentials === ForgotCredentialsType.FORGOT_PASSWORD) {
      return this.resetPasswordApi.putMfa({ body: new OtpValidationRequest({ codeOTP, purpose: 'RESETPWD', type }) });
    }
    return this.forgotIdApi
      .putMfa({ body: new OtpValidationRequest({ codeOTP, purpose: 'FRGTUSRID', type }) })
      .pipe(tap(({ userId }) => (state.username = userId ?? '')));
  }

  /** After the right code: the password is the customer's new one. */
  resetPassword(password: string): Observable<unknown> {
    return this.withFreshToken(() =>
      this.resetPasswordApi.postCommit({ body: new ResetPasswordRequest({ password }) }),
    );
  }

  reset(): void {
    this.state = new ForgotCredentialsState();
  }

  private withFreshToken<T>(ask: () => Observable<T>): Observable<T> {
    return defer(() => {
      this.appService.forceRefreshApplication();
      return ask();
    });
  }

  private encrypt(text: string | null): string | null {
    return text === null ? null : this.encryption.encryptOrFail(text);
  }
}
