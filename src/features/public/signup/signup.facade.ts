import { inject, Injectable } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { concatMap, map, type Observable } from 'rxjs';

import { OtpValidationRequest } from '#api/records/common/otp';
import type { MfaValidationInfoResponse } from '#api/records/common/second-factor';
import { RegisterUserRequest } from '#api/records/public/registration';
import { ToldFailure } from '#core/http/response';
import { askInto } from '#core/records/load-into';
import { Loader } from '#core/records/loader';
import { FacadeStore } from '#core/records/response-store';
import { AppService } from '#shared/application/app.service';
import type { OtpJourney } from '#shared/login-code/otp-journey';
import { CommonFacade } from '#shared/reference/common.facade';

import { RegisterV2AuthApi, RegisterV3AuthApi } from './api/register-auth.api';

class SignUpState {
  readonly signupData = new FacadeStore<MfaValidationInfoResponse>();
  readonly username = new FacadeStore<string>();
  readonly loader = new Loader();
  /** What the customer had typed when a page came in between; never a password. */
  draft = { username: '', email: '' };
}

/** Gives a customer without a user name one. */
@Injectable({ providedIn: 'root' })
export class SignUpFacade implements OtpJourney {
  private readonly commonFacade = inject(CommonFacade);
  private readonly registerV2Api = inject(RegisterV2AuthApi);
  private readonly registerV3Api = inject(RegisterV3AuthApi);
  private readonly translate = inject(TranslateService);
  private state = new SignUpState();

  constructor() {
    inject(AppService).forceRefreshApplication();
  }

  get signupData() {
    return this.state.signupData.toSecureResponse();
  }
  get otpReceiver(): MfaValidationInfoResponse | undefined {
    return this.signupData.value;
  }
  /** The new user name, once the bank has it. */
  get username() {
    return this.state.username.toSecureResponse();
  }
  get loader$() {
    return this.state.loader.isLoading$;
  }
  get draft() {
    return this.state.draft;
  }
  set draft(draft: { username: string; email: string }) {
    this.state.draft = draft;
  }

  /** Begins a new attempt for the customer whose id was checked last; the bank sends a code to their phone. */
  createUser(): Observable<MfaValidationInfoResponse> {
    const { commonFacade } = this;
    const begin$ = commonFacade.getNewReference$().pipe(
      concatMap(() => commonFacade.checkNationalId(commonFacade.nationalID)),
      concatMap(({ alreadyRegistered }) => {
        if (alreadyRegistered !== false) {
          throw new ToldFailure(this.translate.instant('public.auth.redirect.login_description'));
        }
        return this.registerV3Api.postValidate();
      }),
    );
    return askInto(this.state.signupData, begin$, this.state.loader);
  }

  /** Checks the code of the sign-up. `type` is "OTP" or "TOKEN". */
  doMfa(type: string, codeOTP: string): Observable<unknown> {
    const body = new OtpValidationRequest({ codeOTP, purpose: 'REGIST', type });
    return this.registerV2Api.putMfa({ body });
  }

  /** After the right code: the user name is the customer's. */
  commitUser(userId: string, password: string): Observable<string> {
    const body = new RegisterUserRequest({ userId, password });
    const commit$ = this.registerV2Api.postCommit({ body }).pipe(map(({ registeredUserId }) => registeredUserId ?? ''));
    return askInto(this.state.username, commit$, this.state.loader);
  }

  reset(): void {
    this.state = new SignUpState();
  }
}
