import { signal } from '@angular/core';

import { Amount } from '#api/records/common/amount';
import { FetchFeeRest } from '#api/records/home-finance/authorisation-letters';
import { AlAssetDetails, DriverAuthorizationDetail, DriverDetail } from '#api/records/leases/auto-leases';
import {
  AuthDriveRest,
  AutoLeaseGccCountryIssueDrivingAuth,
  GccCountry,
} from '#api/records/vehicles/driving-authorisations';
import { FileModel } from '#core/ui/file-model';
import { QuiDate, QuiDateRange } from '#kit/dates/values/date';
import { PayingAccount } from '#shared/accounts/paying-account';
import { writeGregorianDay } from '#shared/wording/bank-day';

/** The price of some days in a country, whichever of the bank's two services has named it. */
export interface AbroadQuote {
  readonly total?: Amount;
  readonly vat?: Amount;
  readonly period?: string;
  /** The response for a country outside the GCC, which goes back with the request. */
  readonly fee?: FetchFeeRest;
}

/** A GCC authorisation that waits for the Absher code or, once it has one, for the bank's response. */
export interface OpenGccAuthorisation {
  readonly request: AutoLeaseGccCountryIssueDrivingAuth;
  readonly record: AutoLeaseGccCountryIssueDrivingAuth;
  correlationId?: string;
  otpCode?: string;
}

/** How far a request for a country outside the GCC has come. */
export class Submission {
  record?: AuthDriveRest;
  readonly fee = signal<'unpaid' | 'unknown' | 'paid'>('unpaid');
  /** The bank has refused the fee, and could not say yet whether that was the answer to a repeat. */
  refusal?: unknown;
  readonly uploaded = new Set<'insurance' | 'salary'>();
}

export const isGcc = (country: GccCountry | undefined): boolean => !!country?.codeGCC;

export const countryName = (country: GccCountry | undefined, language: string | null | undefined): string =>
  (language === 'ar' && country?.nameArabic) || (country?.name ?? '');

/** All that one visit of the drive-abroad flow collects. */
export class AbroadDraft {
  driver = new DriverDetail();
  selectedAutoLeaseAccount?: AlAssetDetails;
  countries?: GccCountry[];
  readonly trip: {
    country?: GccCountry;
    dateDriveRange?: QuiDateRange;
    customerMobileNumber?: string;
    driverIdVersion?: string;
  } = {};
  readonly sponsor: { sponsorsID?: string; dateSponsorsDOB?: QuiDate } = {};
  readonly payer = new PayingAccount();
  quote?: AbroadQuote;
  readonly insuranceCertificate = signal<FileModel | undefined>(undefined);
  readonly salaryCertificate = signal<FileModel | undefined>(undefined);
  readonly requestForm = signal<FileModel | undefined>(undefined);

  readonly openGcc = signal<OpenGccAuthorisation | undefined>(undefined);
  readonly submission = new Submission();
  /** The id of the record that the bank has confirmed. */
  readonly confirmedId = signal<string | undefined>(undefined);

  get isGccCountry(): boolean {
    return isGcc(this.trip.country);
  }

  /** The IDs of citizens begin with 1, those of residents with 2. */
  get isSaudi(): boolean {
    return !!this.driver.driverId?.startsWith('1');
  }

  get needsSponsor(): boolean {
    return !this.isGccCountry && !this.isSaudi;
  }

  get startDate(): string {
    return writeGregorianDay(this.trip.dateDriveRange?.from);
  }

  get endDate(): string {
    return writeGregorianDay(this.trip.dateDriveRange?.to);
  }

  get absherMobileNumber(): string {
    return `966${this.trip.customerMobileNumber}`;
  }

  /** Money has left or may have, or the bank has the request: a failure now is no reason to start again. */
  get isCommitted(): boolean {
    return this.submission.fee() !== 'unpaid' || !!this.confirmedId();
  }

  get isUnderWay(): boolean {
    return this.isCommitted || !!this.openGcc();
  }

  /** Newest first. */
  get earlierAuthorisations(): DriverAuthorizationDetail[] {
    const entries = this.driver.authorizationDetails ?? [];
    return entries.filter((entry) => typeof entry.internationalAuthorizationCountries === 'string').reverse();
  }
}
