/*
 * Keeps the customer's record in a signal, where edits stay local until postEKYCInformationData
 * sends the whole record. Pages get it through getRecord, which asks the bank only when nothing is
 * held, and write to it through change. The factory handed to CustomerFacade builds the state,
 * which also has the store for the update transaction. loadIsUpdatable has to run before
 * getValidateEKYCInformationData, because the latter relies on the flag that the former sets.
 */
import { inject, Injectable, signal } from '@angular/core';
import { concatMap, map, Observable, of, tap } from 'rxjs';

import { CustomerKYCInformationDto } from '#api/records/personal-info/kyc';
import { FacadeStore } from '#core/records/response-store';
import { type TransactionResult } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { CustomerFacade } from '#shared/session/customer-facade';

import { CustomerPrivateApi } from '../api/customer-private.api';
import { type KycChanges, withChanges } from './kyc-record.types';

class KycState {
  readonly record = signal<CustomerKYCInformationDto | undefined>(undefined);
  readonly update = new FacadeStore<CustomerKYCInformationDto>();
  isUpdatable = false;
}

/** The know-your-customer record, with the changes that wait for the customer's confirmation. */
@Injectable({ providedIn: 'root' })
export class EKYCInfoDataFacade extends CustomerFacade<KycState> {
  private readonly customerApi = inject(CustomerPrivateApi);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    super(() => new KycState());
  }

  /**
   * Also false while no record is held. It reads the signal, so a computed that uses it runs again
   * once the record arrives.
   */
  get isSaudi(): boolean {
    return this.state.record()?.idType === '01';
  }

  /** Reads the record afresh, which drops the changes that were not confirmed. */
  loadKycidDataInformation(): Observable<CustomerKYCInformationDto> {
    // The signal is taken when the method is called, so a late answer goes into the state that was
    // current then.
    const { record } = this.state;
    return this.customerApi.getKycUpdateCustomerKYCinfoData().pipe(tap((loaded) => record.set(loaded)));
  }

  /** The held record, or else the bank's. */
  getRecord(): Observable<CustomerKYCInformationDto> {
    const held = this.state.record();
    return held ? of(held) : this.loadKycidDataInformation();
  }

  /**
   * Without a held record this does nothing, so the record must be loaded first. withChanges
   * returns a new object, which is what makes the signal notify its readers.
   */
  change(changes: KycChanges): void {
    this.state.record.update((record) => record && withChanges(record, changes));
  }

  loadIsUpdatable(): Observable<boolean> {
    const { state } = this;
    // Reset before the request, so that a pending or failed call leaves false and not the previous
    // answer.
    state.isUpdatable = false;
    return this.customerApi
      .getKycUpdateCustomerKYCinfoUpdatable()
      .pipe(map(({ updatable }) => (state.isUpdatable = updatable === true)));
  }

  loadIsPEPAndHighRiskCustomer(): Observable<boolean> {
    return this.customerApi.getKycUpdateCustomerKYCinfoCheckHighRisk().pipe(map((answer) => answer === true));
  }

  /** Whether the record may be changed. The bank refuses the validation of one that needs a visit to a branch. */
  getValidateEKYCInformationData(): Observable<boolean> {
    // Answers without a request when the flag is off. A refusal by the bank arrives as an error of
    // the observable, not as false.
    if (!this.state.isUpdatable) return of(false);
    return this.customerApi.getKycUpdateCustomerKYCinfoValidateCustomerKYC().pipe(map(() => true));
  }

  postEKYCInformationData(): Observable<TransactionResult<CustomerKYCInformationDto>> {
    return this.getRecord().pipe(
      concatMap((body) => this.transactions.run({ ...this.customerApi.updates, body, store: this.state.update })),
    );
  }
}
