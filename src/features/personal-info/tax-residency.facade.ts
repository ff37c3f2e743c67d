/*
 * Reads and updates the customer's tax declaration. An update runs as a transaction, and once it
 * is confirmed its id is kept in the customer's state. Later reads through loadTaxResidency use
 * that id to fetch the update itself; without one they fetch the customer's details.
 */
import { inject, Injectable } from '@angular/core';
import { Observable, tap } from 'rxjs';

import { CustomerFATCADetails } from '#api/records/personal-info/fatca';
import { FacadeStore } from '#core/records/response-store';
import { type TransactionResult } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { UsersPrivateApi } from '#shared/customer/api/users-private.api';
import { CustomerFacade } from '#shared/session/customer-facade';

class TaxResidencyState {
  readonly update = new FacadeStore<CustomerFATCADetails>();
  confirmedUpdateId?: string;
}

/** Whether the customer pays tax outside the kingdom. */
@Injectable({ providedIn: 'root' })
export class PersonalInfoTaxResidencyFacade extends CustomerFacade<TaxResidencyState> {
  private readonly transactions = inject(TransactionalUtil);
  private readonly usersApi = inject(UsersPrivateApi);

  constructor() {
    super(() => new TaxResidencyState());
  }

  loadCustomerFATCADetails(): Observable<CustomerFATCADetails> {
    return this.usersApi.getFatcaDetails();
  }

  /** The declaration in force. The bank's details may lag behind an update, so a confirmed one is read instead. */
  loadTaxResidency(): Observable<CustomerFATCADetails> {
    const id = this.state.confirmedUpdateId;
    return id ? this.usersApi.getFatcaUpdateById({ params: { id } }) : this.loadCustomerFATCADetails();
  }

  doUpdateCustomerFATCADetails(body: CustomerFATCADetails): Observable<TransactionResult<CustomerFATCADetails>> {
    // The state is taken before the request, so a late answer is written to the state that the
    // update started with.
    const { state } = this;
    return this.transactions.run({ ...this.usersApi.fatcaUpdates, body, store: state.update }).pipe(
      tap(({ isSuccessMfa, record }) => {
        // Without a successful confirmation the id stays as it was, and reads go on as before the
        // attempt.
        if (isSuccessMfa) state.confirmedUpdateId = record.id;
      }),
    );
  }
}
