/*
 * Collects what an authorisation needs before it is sent: the driver and lease, the countries on
 * offer, and the price. `startFor` has to come first, because the other methods read the draft it
 * fills. `loadCountries` then gives the choice of country, and `postFee` prices the chosen days
 * once the draft has them. The kind of country decides which service gives the price and, after
 * confirmation, the receipt.
 */
import { inject, Injectable } from '@angular/core';
import { forkJoin, map, type Observable, of, tap } from 'rxjs';

import { FetchFeeRest } from '#api/records/home-finance/authorisation-letters';
import { DriverDetail } from '#api/records/leases/auto-leases';
import { FetchWithPeriodRequest, GccCountry } from '#api/records/vehicles/driving-authorisations';
import { toChooseFrom } from '#core/http/response';
import { AutoLeaseManagementFacade } from '#features/leases/lease-management.facade';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { completeFee } from '#shared/money/money';
import { CustomerFacade } from '#shared/session/customer-facade';

import { AlDrivingGccCountryAuthFeePrivateApi } from '../api/al-driving-gcc-country-auth-fee-private.api';
import { AutovaPrivateApi } from '../api/autova-private.api';
import { GccCountriesPrivateApi } from '../api/gcc-countries-private.api';
import { GccCountryIssueDrivingAuthPrivateApi } from '../api/gcc-country-issue-driving-auth-private.api';
import { NoGccCountriesPrivateApi } from '../api/no-gcc-countries-private.api';
import { AbroadDraft, type AbroadQuote, isGcc } from './abroad-draft';
import { driveAbroadCountriesMenuOptions, GCC_COUNTRY, NON_GCC_COUNTRY } from './drive-abroad.options';

/** Prepares an authorisation to drive abroad. `GccAuthorisationFacade` or `NonGccAuthorisationFacade` sends it. */
@Injectable({ providedIn: 'root' })
export class AutoLeaseDriveAbroadFacade extends CustomerFacade<AbroadDraft> {
  private readonly autovaApi = inject(AutovaPrivateApi);
  private readonly gccApi = inject(GccCountryIssueDrivingAuthPrivateApi);
  private readonly gccCountriesApi = inject(GccCountriesPrivateApi);
  private readonly gccFeeApi = inject(AlDrivingGccCountryAuthFeePrivateApi);
  private readonly management = inject(AutoLeaseManagementFacade);
  private readonly menuOptions = inject(MenuOptionsFacade);
  private readonly noGccCountriesApi = inject(NoGccCountriesPrivateApi);

  constructor() {
    // A factory rather than one draft: every call makes an empty `AbroadDraft`, so nothing of one
    // visit gets into another.
    super(() => new AbroadDraft());
  }

  get draft(): AbroadDraft {
    return this.state;
  }

  /**
   * Resets before it writes, so that the driver and the lease outlast the reset. The lease is the
   * one that lease management holds at this moment.
   */
  startFor(driver: DriverDetail): void {
    this.reset();
    this.state.driver = driver;
    this.state.selectedAutoLeaseAccount = this.management.alAssetDetails;
  }

  /** The GCC first. Only Saudi nationals may take the car farther. */
  loadCountries(): Observable<GccCountry[]> {
    // Held in a constant, so the list is written to the draft that asked for it, whatever
    // `this.state` is when the responses arrive.
    const { state } = this;
    // An empty array is truthy too, so a list without countries also counts as loaded.
    if (state.countries) return of(state.countries);
    const offered = this.menuOptions.getAvailableFeatures(driveAbroadCountriesMenuOptions).map(({ id }) => id);
    // Other nationalities get `of([])` because `forkJoin` needs a value from both sources; one
    // that completed empty would end it without a list.
    const others$ =
      state.driver.driverNationality === 'SA' ? this.noGccCountriesApi.getNoGccCountriesPrivate() : of([]);
    // Both requests run together, and `forkJoin` keeps their order whichever answers first. If
    // either fails, there is no list and nothing is remembered, so the next call asks again. With
    // only 'GccCountry' on offer, a country without `codeGCC` is filtered out.
    return forkJoin([this.gccCountriesApi.getGccCountriesPrivate(), others$]).pipe(
      map((lists) =>
        lists.flat().filter((country) => offered.includes(isGcc(country) ? GCC_COUNTRY : NON_GCC_COUNTRY)),
      ),
      tap((countries) => (state.countries = toChooseFrom(countries))),
    );
  }

  /** The price of the draft's days in its country; nothing while one of them is missing. */
  postFee(): Observable<AbroadQuote | undefined> {
    const { endDate, isGccCountry, selectedAutoLeaseAccount, startDate, trip } = this.state;
    // Emits undefined without calling the bank, so a page can ask for the price while the form is
    // still incomplete.
    if (!trip.country || !startDate || !endDate) return of(undefined);
    const body = new FetchWithPeriodRequest({
      accountNumber: selectedAutoLeaseAccount?.accountNumber,
      fromDate: startDate,
      toDate: endDate,
    });
    // Both branches end in the same `AbroadQuote` shape, but only the second sets `fee`, which
    // `authorisationRequest` sends back later.
    return isGccCountry
      ? this.gccFeeApi
          .postWithPeriod({ body })
          .pipe(map((quote) => ({ total: completeFee(quote).total, vat: quote.vat, period: quote.period })))
      : this.autovaApi.postFeeFetchWithPeriod({ body }).pipe(
          map((quote) => {
            // This service calls its amounts `orlaVatAmount` and `totalAmount`, so they are
            // renamed for `completeFee`.
            const { orlaVatAmount: vat, period } = quote;
            const { total } = completeFee({ fee: quote.fee, vat, total: quote.totalAmount });
            // `totalAmount` comes after the spread and replaces the one in the response, so the
            // request carries the same total as the quote.
            return { total, vat, period, fee: new FetchFeeRest({ ...quote.json(), totalAmount: total }) };
          }),
        );
  }

  getRequestForm(): Observable<Blob> {
    return this.autovaApi.getDownloadAbroadForm();
  }

  getReceipt(): Observable<Blob> {
    // The id belongs to the service that confirmed the authorisation, so the draft's country must
    // still be the one it was confirmed for.
    const { confirmedId, isGccCountry } = this.state;
    return (isGccCountry ? this.gccApi : this.autovaApi).authorisations.receipt(confirmedId());
  }
}
