/*
 * Loads the details for an Absher activation and sends them off. Gaps in the bank's details are
 * filled from the logged-in user, and the page hands the record back to be posted.
 */
import { inject, Injectable } from '@angular/core';
import { filter, type Observable, tap } from 'rxjs';

import { AbsherActivationDetails, AbsherActivationTransaction } from '#api/records/government/absher';
import { acceptIfDone } from '#core/records/single-requests';
import { LoginFacade } from '#shared/session/login.facade';

import { AbsherPrivateApi } from './absher-private.api';

/** Activates Absher with the details that the bank holds. */
@Injectable({ providedIn: 'root' })
export class AbsherFacade {
  private readonly absherPrivateApi = inject(AbsherPrivateApi);
  private readonly loginFacade = inject(LoginFacade);

  /** The bank names the id only after the activation; until then the login's is used. */
  loadActivationDetails(): Observable<AbsherActivationDetails> {
    return this.absherPrivateApi.getActivateDetails().pipe(
      tap((details) => {
        // Read when the answer arrives, not when the call is made. Without a user, a missing field
        // stays missing.
        const user = this.loginFacade.userDataResponse.value;
        // Changes the record in place. `||=` replaces an empty string as well as a missing value.
        details.idNumber ||= user?.nationalIdNumber;
        details.idType ||= user?.idType;
      }),
    );
  }

  /** One request, without a second factor. */
  doActivationTransaction({ email, idNumber, idType, mobileNumber }: AbsherActivationDetails): Observable<unknown> {
    const body = new AbsherActivationTransaction({ email, idNumber, idType, mobileNumber });
    // For `acceptIfDone`, an id number in the bank's details is the sign of a finished activation;
    // without one, `filter` lets nothing through. The check asks the API directly, because
    // `loadActivationDetails` would fill in the login's id and so always look finished for a known
    // user.
    return this.absherPrivateApi
      .postActivate({ body })
      .pipe(
        acceptIfDone<unknown>(() =>
          this.absherPrivateApi.getActivateDetails().pipe(filter(({ idNumber }) => !!idNumber)),
        ),
      );
  }

  loadActivationTransactionById(id: string): Observable<AbsherActivationTransaction> {
    return this.absherPrivateApi.getActivateById({ params: { id } });
  }

  executeActivationTransactionById(id: string): Observable<AbsherActivationTransaction> {
    return this.absherPrivateApi.patchActivateById({ params: { id } });
  }
}
