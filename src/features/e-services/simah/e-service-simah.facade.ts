/*
 * Loads the data for the registration, tells whether the customer is registered already, and posts
 * a new registration. The page holds on to the loaded record and passes it back to
 * createNewSemahRegistration, so an id filled in during the load is also the id that gets posted.
 */
import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { SemahRegistration } from '#api/records/e-services/semah';
import { FacadeStore } from '#core/records/response-store';
import type { TransactionResult } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { CustomerFacade } from '#shared/session/customer-facade';
import { LoginFacade } from '#shared/session/login.facade';

import { SemahRegistrationPrivateApi } from './semah-registration-private.api';
import { SemahRegistrationTransactionPrivateApi } from './semah-registration-transaction-private.api';

export interface SimahData {
  readonly isRegistered: boolean;
  readonly data: SemahRegistration;
}

/** Registers the customer with SIMAH, with the data that the bank holds. */
@Injectable({ providedIn: 'root' })
export class EServiceSimahFacade extends CustomerFacade<FacadeStore<SemahRegistration>> {
  private readonly loginFacade = inject(LoginFacade);
  private readonly semahRegistrationApi = inject(SemahRegistrationPrivateApi);
  private readonly transactionApi = inject(SemahRegistrationTransactionPrivateApi);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    super(() => new FacadeStore());
  }

  /** The bank names the id only once it is registered; until then the login's is used. */
  loadSemahRegistration(): Observable<SimahData> {
    return this.semahRegistrationApi.getSemahRegistrationPrivate().pipe(
      map((data) => {
        // Has to be worked out before the next line fills the id in. With no id from the bank and
        // one from the login, isRegistered is false although data ends up with an id; in the
        // reverse order it would be true.
        const isRegistered = !!data.personIdNumber;
        // Changes the received record in place. An empty id is replaced as well as a missing one,
        // and without login data the id stays undefined.
        data.personIdNumber ||= this.loginFacade.userDataResponse.value?.nationalIdNumber;
        return { isRegistered, data };
      }),
    );
  }

  createNewSemahRegistration(data: SemahRegistration): Observable<TransactionResult<SemahRegistration>> {
    const { arabicName, birthDate, familyName, firstName, humanReadableAddress, idExpiryDate } = data;
    // Copies named fields only, so anything else in the loaded record is not sent. A new field of
    // the registration has to be added here too.
    const body = new SemahRegistration({
      ...{ arabicName, birthDate, familyName, firstName, humanReadableAddress, idExpiryDate },
      alreadyExecuted: false,
      mobileNumber: data.mobileNumber,
      personIdNumber: data.personIdNumber,
    });
    return this.transactions.run({ ...this.transactionApi.registrations, body, store: this.state });
  }
}
