/*
 * Loads and changes what belongs to the car of the lease selected in AutoLeaseFacade. Requests
 * take the account index from there, and a response with details or drivers counts only if its
 * account number matches that lease. Details are kept in the state and shared by the pages, while
 * transactions and the insurance policy go straight to the caller. Removing a driver marks the
 * lease as outdated, so that the next read of the current lease asks the bank again.
 */
import { inject, Injectable, signal } from '@angular/core';
import { defer, filter, map, type Observable, of, tap } from 'rxjs';

import { TransactionSearchRequest } from '#api/records/accounts/transactions';
import type { AlAssetDetails, DriverDetail } from '#api/records/leases/auto-leases';
import type { LoanTransactions } from '#api/records/personal-finance/loans';
import { ManageDriverRest } from '#api/records/vehicles/driving-authorisations';
import type { InsurancePolicyDetailsRest } from '#api/records/vehicles/insurance';
import { acceptIfDone } from '#core/records/single-requests';
import { CustomerFacade } from '#shared/session/customer-facade';
import type { LoanFilter } from '#shared/transactions/loan-filter-form.model';
import { writeLocalDay } from '#shared/wording/bank-day';

import { AlAssetDetailsPrivateApi } from './api/al-asset-details-private.api';
import { AutoLeasingsPrivateApi } from './api/auto-leasings-private.api';
import { InsurancePolicyPrivateApi } from './api/insurance-policy-private.api';
import { ManageDriverPrivateApi } from './api/manage-driver-private.api';
import { AutoLeaseFacade } from './leases.facade';

/** How far back the bank searches for transactions. */
export const MONTHS_OF_TRANSACTIONS = 6;
/**
 * Sent as the page size, because the search makes a single request and follows no further pages.
 */
const ALL_ON_ONE_PAGE = 99_999;

/** A removal shares its record with the other driver services; the bank wants their fields empty, not null. */
const BLANK_IN_A_REMOVAL =
  'authorizationEndDate customerIdExpiryDate customerName customerNumber daysPastDue driverGender driverIdNumber driverIdType driverMobile driverName feeAmount gender idIssuePlace idNumber idVersionNumber nationality relationWithApplicant serialNumber service validDrivingLicenseFlag';

class AutoLeaseManagementState {
  readonly details = signal<AlAssetDetails | undefined>(undefined);
  /**
   * The token of the load that was started last; only that load may fill the details.
   */
  newestLoad?: symbol;
  removedDriver?: DriverDetail;
}

/** The car of the selected lease: its details, transactions, insurance and drivers. */
@Injectable({ providedIn: 'root' })
export class AutoLeaseManagementFacade extends CustomerFacade<AutoLeaseManagementState> {
  private readonly alAssetDetailsApi = inject(AlAssetDetailsPrivateApi);
  private readonly insurancePolicyApi = inject(InsurancePolicyPrivateApi);
  private readonly leases = inject(AutoLeaseFacade);
  private readonly leasingsApi = inject(AutoLeasingsPrivateApi);
  private readonly manageDriverApi = inject(ManageDriverPrivateApi);

  constructor() {
    super(() => new AutoLeaseManagementState());
  }

  /** The loaded details, as long as they are those of the selected lease. */
  get alAssetDetails(): AlAssetDetails | undefined {
    const details = this.state.details();
    return details?.accountNumber === this.leases.selectedLeaseAccount?.number ? details : undefined;
  }

  /**
   * Set once a removal has succeeded, and kept until the next one replaces it. Loading details
   * does not clear it.
   */
  get removedDriverData(): DriverDetail | undefined {
    return this.state.removedDriver;
  }

  /** Requests the details of the selected lease, and fills `alAssetDetails`. Of two loads the newer one holds. */
  loadLeaseAccountDetails(): Observable<AlAssetDetails | undefined> {
    // Deferred, so that each subscription takes its own token and reads the lease that is selected
    // at that moment.
    return defer(() => {
      const { state } = this;
      const load = (state.newestLoad = Symbol());
      const number = this.leases.selectedLeaseAccount?.number;
      // Cleared before the request, so that a failed load leaves no older details behind.
      state.details.set(undefined);
      return this.alAssetDetailsApi
        .getAlAssetDetailsPrivateByAccountIndex({ params: { accountIndex: this.leases.accountIndex } })
        .pipe(
          map((details) => (details.accountNumber === number ? details : undefined)),
          tap((details) => state.newestLoad === load && state.details.set(details)),
        );
    });
  }

  /** The same without a request when they are there. */
  findLeaseAccountDetails(): Observable<AlAssetDetails | undefined> {
    // The choice is made when the method is called, not on subscription. Callers that need a fresh
    // answer use the load itself.
    return this.alAssetDetails ? of(this.alAssetDetails) : this.loadLeaseAccountDetails();
  }

  loadFilteredTransactions({ from, to, amountFrom, amountTo }: LoanFilter): Observable<LoanTransactions[]> {
    const start = new Date();
    // A negative month rolls into the year before: from 15 January, month 0 - 6 = -6 gives 15 July
    // of the previous year.
    start.setMonth(start.getMonth() - MONTHS_OF_TRANSACTIONS);
    // An empty date counts as missing, because the fallback uses || and not ??. Each end falls
    // back on its own, so a search with only an end date still starts six months before today.
    const body = new TransactionSearchRequest({
      amountFrom,
      amountTo,
      dateFrom: from || writeLocalDay(start),
      dateTo: to || writeLocalDay(new Date()),
      size: ALL_ON_ONE_PAGE,
    });
    return this.leasingsApi.getTransactionsSearchByDateById({ params: { id: this.leases.accountIndex }, body });
  }

  loadInsurancePolicy(): Observable<InsurancePolicyDetailsRest> {
    return this.insurancePolicyApi.getInsurancePolicyPrivateById({ params: { id: this.leases.accountIndex } });
  }

  removeDriver(driver: DriverDetail): Observable<unknown> {
    const { state } = this;
    // The blanks come first, so that a field set below would win over a blank of the same name.
    const body = new ManageDriverRest({
      ...Object.fromEntries(BLANK_IN_A_REMOVAL.split(' ').map((field) => [field, ''])),
      accountId: this.leases.selectedLeaseAccount?.number,
      alreadyExecuted: false,
      authorizationStartDate: driver.driverAuthorizationStartDate,
      driverDateOfBirth: driver.driverDateOfBirth,
      idExpiryDate: driver.idExpiryDate,
      licenseExpiryDate: driver.licenseExpiryDate,
      replaceDriverIdName: driver.serialNumber,
    });
    // Also when the response is lost, the driver may be gone.
    this.leases.markOutdated();
    // The check is handed over as a function, so the details are read again only if it is called.
    // The driver is remembered only when a value comes through, not after an error or an empty
    // completion.
    return this.manageDriverApi.postManage({ body }).pipe(
      acceptIfDone<unknown>(() => this.findRemoved(driver)),
      tap(() => (state.removedDriver = driver)),
    );
  }

  /**
   * Emits only when the answer is for the same lease and its list lacks the driver. With drivers 7
   * and 8 left, a removal of 9 is confirmed and one of 8 completes without a value. A missing list
   * proves nothing, so it confirms nothing either.
   */
  private findRemoved({ driverId: removed }: DriverDetail): Observable<unknown> {
    const number = this.leases.selectedLeaseAccount?.number;
    return this.alAssetDetailsApi
      .getAlAssetDetailsPrivateByAccountIndex({ params: { accountIndex: this.leases.accountIndex } })
      .pipe(
        filter(
          ({ accountNumber, drivers }) =>
            accountNumber === number && !!drivers && !drivers.some(({ driverId }) => driverId === removed),
        ),
      );
  }
}
