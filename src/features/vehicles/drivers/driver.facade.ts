/*
 * Makes the driver flow's calls to the bank and keeps what they bring in one `DriverDraft`. The
 * draft chooses the service: with a `localAuthRenewalInfo` the calls renew, without one they add a
 * driver. Their order counts, since the preload fills part of the request, the quote goes into it,
 * and the confirmed record feeds the receipt and the letter. The flow resets the draft when it
 * starts.
 */
import { inject, Injectable } from '@angular/core';
import { concatMap, map, type Observable, tap } from 'rxjs';

import { DriverDetail } from '#api/records/leases/auto-leases';
import {
  AddRemoveDriverRest,
  AuthDriveRest,
  FeeFetchRest,
  ManageDriverRest,
} from '#api/records/vehicles/driving-authorisations';
import { IstemaraRest } from '#api/records/vehicles/registration';
import { type MfaCheckResult } from '#core/records/mfa.service';
import { type TransactionResult } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { AutoLeaseManagementFacade } from '#features/leases/lease-management.facade';
import { AutoLeaseFacade } from '#features/leases/leases.facade';
import { QuiUmmalquraDate } from '#kit/dates/values/date';
import { QuiDateService } from '#kit/dates/values/date.service';
import { completeFee } from '#shared/money/money';
import { CustomerFacade } from '#shared/session/customer-facade';
import { daysFromToday, readBankDay, writeBankDay } from '#shared/wording/bank-day';

import { AddRemoveDriverPrivateApi } from '../api/add-remove-driver-private.api';
import { AutovaPrivateApi } from '../api/autova-private.api';
import { IstemaraPrivateApi } from '../api/istemara-private.api';
import { ManagePrivateApi } from '../api/manage-private.api';
import { DriverDraft } from './driver-draft';
import { letterRequest, newDriverRequest, renewalRequest } from './driver-requests';

/** Adds a driver to the selected lease or renews one's local authorisation, and gets the authorisation letter. */
@Injectable({ providedIn: 'root' })
export class AutoLeaseDriverFacade extends CustomerFacade<DriverDraft> {
  private readonly addRemoveDriverApi = inject(AddRemoveDriverPrivateApi);
  private readonly autoLeaseFacade = inject(AutoLeaseFacade);
  private readonly autoLeaseManagement = inject(AutoLeaseManagementFacade);
  private readonly autovaApi = inject(AutovaPrivateApi);
  private readonly dateService = inject(QuiDateService);
  private readonly istemaraApi = inject(IstemaraPrivateApi);
  private readonly manageDriverApi = inject(ManagePrivateApi);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    // The base class gets a factory and not a draft, so that a new visit can begin with a new
    // object and no entries of the last one.
    super(() => new DriverDraft());
  }

  get draft(): DriverDraft {
    return this.state;
  }

  private get params() {
    // Read anew at each call, because this service lives as long as the app while the selected
    // lease can change.
    return { accountIndex: this.autoLeaseFacade.accountIndex };
  }

  /** The papers carry Umm al-Qura dates: any other, and one that has passed, is asked for again. */
  setLocalAuthRenewal(driver: DriverDetail): void {
    const expiryOf = (text: string | undefined) => {
      const date = readBankDay(text, this.dateService);
      // Both conditions must hold. A date in another calendar is dropped even if it lies ahead,
      // and a paper that expires today, with 0 days left, is kept. A dropped date becomes
      // undefined.
      return date instanceof QuiUmmalquraDate && daysFromToday(date) >= 0 ? date : undefined;
    };
    // From here on `isAddDriver` is false, so the preload, the fees and the transaction all take
    // the renewal branch.
    this.state.localAuthRenewalInfo = driver;
    // The entries are written into the existing object because the draft's field is readonly. `||`
    // puts the id in place of an empty name as well as a missing one.
    Object.assign(this.state.autoLeaseDriverInfo, {
      driverId: driver.driverId,
      driverName: driver.driverName || driver.driverId,
      driverDateOfBirth: readBankDay(driver.driverDateOfBirth, this.dateService),
      idExpiryDate: expiryOf(driver.idExpiryDate),
      licenseExpiryDate: expiryOf(driver.licenseExpiryDate),
    });
  }

  getDriverInfo(): Observable<unknown> {
    const { params, state } = this;
    const preload$: Observable<AddRemoveDriverRest | IstemaraRest> = state.isAddDriver
      ? this.addRemoveDriverApi.getPreloadByAccountIndex({ params })
      : this.istemaraApi.getPreloadByAccountIndex({ params });
    // The draft has the preload only once a subscriber has received it, so wait for this before
    // building a request.
    return preload$.pipe(tap((preload) => (state.preload = preload)));
  }

  addDriverGetFees(): Observable<FeeFetchRest> {
    const { isAddDriver, period } = this.state;
    // `period` follows the same branch as the call below. Both dates end up in the path of the
    // request, so the form must have a full period first.
    const params = { ...this.params, startDate: writeBankDay(period?.from), endDate: writeBankDay(period?.to) };
    const fees$ = isAddDriver
      ? this.manageDriverApi.getDriverFeesByAccountIndexAndStartDateAndEndDate({ params })
      : this.istemaraApi.getFeesByAccountIndexAndStartDateAndEndDate({ params });
    // The quote is copied into a new record with the total from `completeFee`; the record that the
    // bank sent is not changed. The result is what `executeTransaction` expects as its quote.
    return fees$.pipe(map((quote) => new FeeFetchRest({ ...quote.json(), total: completeFee(quote).total })));
  }

  executeTransaction(quote: FeeFetchRest): Observable<MfaCheckResult> {
    const { state } = this;
    // Each branch spreads the two-phase resource and adds the body, so resource and body must be
    // of one record class. A new driver needs the lease account, while a renewal needs the asset
    // details, as its account fields are taken by the payer.
    const result$: Observable<TransactionResult<ManageDriverRest | IstemaraRest>> = state.isAddDriver
      ? this.transactions.run({
          ...this.manageDriverApi.drivers,
          body: newDriverRequest(state, this.autoLeaseFacade.selectedLeaseAccount, quote),
        })
      : this.transactions.run({
          ...this.istemaraApi.renewals,
          body: renewalRequest(state, this.autoLeaseManagement.alAssetDetails, quote),
        });
    // Any result but a success clears `confirmed`. Otherwise a failed second attempt would leave
    // the record of the first, and the letter would be written for its dates.
    return result$.pipe(tap(({ isSuccessMfa, record }) => (state.confirmed = isSuccessMfa ? record : undefined)));
  }

  getReceiptPDF(): Observable<Blob> {
    // Only a new driver's record gives an id here; after a renewal `addedDriver` is undefined, so
    // offer this receipt for an added driver alone.
    return this.manageDriverApi.drivers.receipt(this.state.addedDriver?.id);
  }

  /** Has the bank write a new letter. */
  executeAuthLetter(): Observable<TransactionResult<AuthDriveRest>> {
    const { params, state } = this;
    // The information is loaded afresh for each letter. `concatMap` starts the transaction only
    // when it has arrived, so a failed load sends no request.
    return this.autovaApi
      .getLoadByAccountIndex({ params })
      .pipe(
        concatMap((information) =>
          this.transactions.run({ ...this.autovaApi.authorisations, body: letterRequest(state, information) }),
        ),
      );
  }

  getAuthLetterPDF(transactionId: string): Observable<Blob> {
    // The draft does not keep the letter's result, so the caller must hold on to the transaction
    // id.
    return this.autovaApi.getDownloadAuthDrivePDFByTransactionId({ params: { transactionId } });
  }
}
