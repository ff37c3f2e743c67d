import { inject, Injectable } from '@angular/core';
import { defer, type Observable } from 'rxjs';

import type { CheckIdResponseNew } from '#api/records/device-credentials';
import { RegisterCheckIdRequest } from '#api/records/registration';
import { AppService } from '#app/application/app.service';
import { FacadeStore } from '#core/records/response-store';

import { ResetPasswordPublicApi } from './api/reset-password-public.api';

class ForgotCredentialsState {
  readonly nationalId = new FacadeStore<string>();
}

/** What the way to new credentials has found out so far. */
@Injectable({ providedIn: 'root' })
export class ForgotCredentialsFacade {
  private readonly appService = inject(AppService);
  private readonly resetPasswordPublicApi = inject(ResetPasswordPublicApi);
  private state = new ForgotCredentialsState();

  /** An id that was checked on another page: the customer need not type it again. */
  get nationalId() {
    return this.state.nationalId.toSecureResponse();
  }
  setNationalId(id: string): void {
    this.state.nationalId.set(id);
  }

  /** Asks the bank whether this person has a user name. */
  checkNationalId(id: string, enrollmentReference?: string): Observable<CheckIdResponseNew> {
    return defer(() => {
      this.appService.forceRefreshApplication();
      return this.resetPasswordPublicApi.postId({ body: new RegisterCheckIdRequest({ id, enrollmentReference }) });
    });
  }

  reset(): void {
    this.state = new ForgotCredentialsState();
  }
}
