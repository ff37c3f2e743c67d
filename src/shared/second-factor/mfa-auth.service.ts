import { ErrorHandler, inject, Injectable } from '@angular/core';
import { map, type Observable, tap } from 'rxjs';

import { type MfaEx, MfaStateUpdate, MfaStateUpdateEnums } from '#api/records/common/second-factor';
import type { Response } from '#core/http/response';
import { askInto } from '#core/records/load-into';
import { Loader } from '#core/records/loader';
import { FacadeStore } from '#core/records/response-store';

import { AppService } from '../application/app.service';
import { isForErrorHandler } from '../page/failures';
import { MfaAuthApi } from './mfa-auth.api';

class MfaAuthState {
  readonly mfaResponse = new FacadeStore<MfaEx>();
  readonly loader = new Loader();
}

/** Which second factors the bank takes for the pending transaction, and the way to give one. */
@Injectable({ providedIn: 'root' })
export class MfaAuthService {
  private readonly api = inject(MfaAuthApi);
  private readonly appService = inject(AppService);
  private readonly errorHandler = inject(ErrorHandler);
  private state = new MfaAuthState();

  get mfaResponse() {
    return this.state.mfaResponse.toSecureResponse();
  }
  get hasSmsOtp$(): Observable<boolean> {
    return this.mfaResponse.valueNotNull$.pipe(map(({ allowedTypes }) => !!allowedTypes?.includes('OTP')));
  }
  get mobileNumber$(): Observable<string | undefined> {
    return this.mfaResponse.valueNotNull$.pipe(map(({ mobileSelected }) => mobileSelected));
  }

  reset(): void {
    this.state = new MfaAuthState();
  }

  /** The sheet says itself when it fails. */
  loadMfa(): void {
    askInto(this.state.mfaResponse, this.api.getMfaAuth(), this.state.loader).subscribe({
      error: (failure: unknown) => {
        if (isForErrorHandler(failure)) this.errorHandler.handleError(failure);
      },
    });
  }

  /** Succeeds when the bank accepts the code, and fails when it doesn't. The emitted value has no meaning. */
  validateMfa(type: string, value: string): Observable<void> {
    const body = new MfaStateUpdate({ state: MfaStateUpdateEnums.State.VALIDATED, type, value });
    return this.api.patchMfaAuth({ body }).pipe(map(() => undefined));
  }

  /** Fails when the bank sends no code. */
  requestSMS(): Observable<unknown> {
    this.appService.forceRefreshApplication();
    const body = new MfaStateUpdate({ state: MfaStateUpdateEnums.State.SENT, type: 'OTP' });
    const error = (failure: Response) => {
      // Nothing else would report that the session has expired.
      if (failure.status === 401) this.errorHandler.handleError(failure);
    };
    return this.api.patchMfaAuth({ body }).pipe(tap({ error }));
  }
}
