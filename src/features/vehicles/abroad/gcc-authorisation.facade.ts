/*
 * Takes an authorisation for a GCC country from creation to confirmation, with its progress kept
 * in the draft's `openGcc` signal. `postNewIssueDrivingAuthGccCountry` must succeed first, since
 * it stores the request and record there. `getCorrelationId` adds the id of the code that was
 * sent, and `patchNewIssueDrivingAuthGccCountry` joins that id and the typed code to the stored
 * request and confirms it. The confirmed record's id then goes to `confirmedId`.
 */
import { inject, Injectable } from '@angular/core';
import { concatMap, map, type Observable, tap } from 'rxjs';

import { AutoLeaseGccCountryIssueDrivingAuth } from '#api/records/vehicles/driving-authorisations';
import { type MfaCheckResult, MfaService } from '#core/records/mfa.service';
import { TransactionalUtil } from '#core/records/transactional-util';

import { DrivingAuthOTPPrivateApi } from '../api/driving-auth-otp-private.api';
import { GccCountryIssueDrivingAuthPrivateApi } from '../api/gcc-country-issue-driving-auth-private.api';
import { calculateServiceFeeAmount } from '../parts/service-fee';
import { AbroadDraft, type OpenGccAuthorisation } from './abroad-draft';

/**
 * Needs a quote and a payer in the draft. A period of '30' becomes the number 30, but without a
 * quote `Number(undefined)` gives NaN. The vehicle is the first of the lease, or undefined if it
 * has none.
 */
function gccRequest(draft: AbroadDraft): AutoLeaseGccCountryIssueDrivingAuth {
  const { absherMobileNumber, driver, endDate, payer, quote, startDate, trip } = draft;
  return new AutoLeaseGccCountryIssueDrivingAuth({
    absherMobileNumber,
    account: payer.account(),
    alreadyExecuted: false,
    authPeriod: Number(quote?.period),
    balance: payer.account()?.balance,
    country: trip.country,
    daysPastDue: 0,
    driverDateOfBirth: driver.driverDateOfBirth,
    driverIdExpiryDate: driver.idExpiryDate,
    driverIdNumber: driver.driverId,
    driverIdType: driver.idType,
    driverIdVersion: trip.driverIdVersion,
    driverLicenseExpiryDate: driver.licenseExpiryDate,
    driverMobile: driver.driverMobileNumber,
    driverName: driver.driverName,
    driverNationality: driver.driverNationality,
    endDate,
    gregorianStartAndEndDate: true,
    serviceFee: calculateServiceFeeAmount(quote?.total, quote?.vat),
    startDate,
    totalFee: quote?.total,
    vatFee: quote?.vat,
    vehicle: draft.selectedAutoLeaseAccount?.vehicles?.[0],
  });
}

/** An authorisation for a GCC country takes two codes: the bank's own, then that of Absher. */
@Injectable({ providedIn: 'root' })
export class GccAuthorisationFacade {
  /**
   * One set of calls for creating and confirming, so both steps address the same kind of record.
   */
  private readonly authorisations = inject(GccCountryIssueDrivingAuthPrivateApi).authorisations;
  private readonly mfaService = inject(MfaService);
  private readonly otpApi = inject(DrivingAuthOTPPrivateApi);
  private readonly transactions = inject(TransactionalUtil);

  /** Creates the authorisation and asks for the bank's second factor. After that it is the draft's `openGcc`. */
  postNewIssueDrivingAuthGccCountry(draft: AbroadDraft): Observable<MfaCheckResult> {
    // Built once and stored with the record, so later changes to the draft don't alter what is
    // confirmed.
    const request = gccRequest(draft);
    // `openGcc` is set only if the second factor succeeds. Otherwise the result still reaches the
    // caller, but the draft doesn't count as under way.
    return this.transactions
      .create({ ...this.authorisations, body: request })
      .pipe(
        concatMap((record) =>
          this.mfaService
            .checkMfa(record)
            .pipe(tap(({ isSuccessMfa }) => isSuccessMfa && draft.openGcc.set({ request, record }))),
        ),
      );
  }

  /** Has Absher send a code, and tells for how many seconds it holds. */
  getCorrelationId(draft: AbroadDraft): Observable<number> {
    // The draft puts 966 before the number as entered, so that must come without a country code.
    // The cast relies on a driver with an ID.
    const params = { absherMobileNumber: draft.absherMobileNumber, driverNationalId: draft.driver.driverId as string };
    // `open &&` keeps a late response from reviving an authorisation that has been cleared. The
    // spread makes a new object, without which the signal would report no change. An expiry of
    // '120' gives 120; a missing or unreadable one gives NaN and so 0.
    return this.otpApi.getDrivingAuthOTPPrivateByAbsherMobileNumberAndDriverNationalId({ params }).pipe(
      tap(({ correlationID }) => draft.openGcc.update((open) => open && { ...open, correlationId: correlationID })),
      map(({ otpExpireTime }) => Number(otpExpireTime) || 0),
    );
  }

  /** The bank wants the request back as it was built. Called again after a lost response, it settles the same one. */
  patchNewIssueDrivingAuthGccCountry(draft: AbroadDraft, otpCode: string): Observable<MfaCheckResult> {
    // The cast holds only after the authorisation has been created; without one, the next line
    // would throw.
    const open = draft.openGcc() as OpenGccAuthorisation;
    const { correlationId, record, request } = open;
    // The id and the code follow the spread, so they replace any values of the same name in the
    // stored request.
    const confirmWith = () => new AutoLeaseGccCountryIssueDrivingAuth({ ...request.json(), correlationId, otpCode });
    // Stored before the call, so the draft still knows the code if no response comes.
    draft.openGcc.set({ ...open, otpCode });
    // `secondFactor` is 'given' because the bank's own check was passed at creation. If the call
    // fails, `confirmedId` stays unset while `openGcc` remains, so the same authorisation can be
    // confirmed again.
    return this.transactions
      .confirm({ ...this.authorisations, record, confirmWith, secondFactor: 'given' })
      .pipe(tap(() => draft.confirmedId.set(record.id)));
  }
}
