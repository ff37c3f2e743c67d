/*
 * Builds the bodies of three transactions from a `DriverDraft`: a new driver, a renewal and the
 * authorisation letter. The caller passes in what the draft lacks, such as the quote or the lease.
 * These functions send nothing and leave the draft unchanged. A letter for newly granted days must
 * be built after the transaction, because it takes them from `confirmed`.
 */
import { Account } from '#api/records/accounts/account';
import { Amount } from '#api/records/common/amount';
import { FetchFeeRest } from '#api/records/home-finance/authorisation-letters';
import { AlAssetDetails, DriverDetail } from '#api/records/leases/auto-leases';
import { AuthDriveRest, FeeFetchRest, ManageDriverRest } from '#api/records/vehicles/driving-authorisations';
import { IstemaraRest } from '#api/records/vehicles/registration';
import { QuiRelativeDate, QuiUmmalquraDate, toCalendar } from '#kit/dates/values/date';
import { RIYAL } from '#shared/money/money';
import { readBankDay, writeBankDay, writeGregorianDay } from '#shared/wording/bank-day';

import { DriverDraft } from './driver-draft';

const NATIONAL_ID = '0001';

/** The smallest free one: drivers are removed by this number, so no two may share it. */
export function freeSerialNumber(drivers: readonly DriverDetail[] = []): string {
  // Counts up from 1 until no driver has the number. With "3" and "1" taken it passes 1 and stops
  // at 2; an empty or absent list gives "1". The comparison is numeric, so "01" takes the place of
  // 1 as well.
  let number = 1;
  while (drivers.some(({ serialNumber }) => Number(serialNumber) === number)) number++;
  return String(number);
}

/** What both requests say alike. */
function commonFields({ period, preload }: DriverDraft) {
  // The draft's `period` is already the right one of its two ranges, for a new driver or for a
  // renewal. Without a preload the complaint and the plate number stay undefined.
  return {
    alreadyExecuted: false,
    authorizationStartDate: writeBankDay(period?.from),
    authorizationEndDate: writeBankDay(period?.to),
    complaint: preload?.complaint,
    plateNumber: preload?.plateNumber,
  };
}

/**
 * The account fields name the lease, and the payer appears only as `debitAccountNumber`. The
 * preload must be in the draft by now: without it the serial number is "1" whatever drivers the
 * lease has.
 */
export function newDriverRequest(
  draft: DriverDraft,
  lease: Account | undefined,
  quote: FeeFetchRest,
): ManageDriverRest {
  const { autoLeaseDriverInfo: entries, payer, preload } = draft;
  const { driverId, driverMobileNumber, driverName, driverNationality } = entries;
  // The bank gets these four both on the request and in `driverDetail`, and one object keeps the
  // two from differing. The date of birth is written as a Gregorian day, the other dates with
  // `writeBankDay`.
  const inBoth = {
    driverName,
    driverDateOfBirth: writeGregorianDay(entries.driverDateOfBirth),
    licenseExpiryDate: writeBankDay(entries.licenseExpiryDate),
    serialNumber: freeSerialNumber(preload?.alAssetDetails?.drivers),
  };
  return new ManageDriverRest({
    ...commonFields(draft),
    ...inBoth,
    accountId: lease?.number,
    accountIndex: lease?.id,
    action: 'ADD',
    alAssetDetails: preload?.alAssetDetails,
    debitAccountNumber: payer.account()?.number,
    driverDetail: new DriverDetail({ ...inBoth, driverId, driverMobileNumber, driverNationality, idType: NATIONAL_ID }),
    driverIdNumber: driverId,
    driverMobile: driverMobileNumber,
    fetchFeeRest: quote,
    gender: entries.gender,
    idExpiryDate: writeBankDay(entries.idExpiryDate),
    idIssuePlace: entries.idIssuePlace,
    nationality: driverNationality,
    relationWithApplicant: entries.relationshipApplicant,
  });
}

/** Here the account fields name the account that pays, and `alAssetDetails` the lease. */
export function renewalRequest(
  draft: DriverDraft,
  details: AlAssetDetails | undefined,
  quote: FeeFetchRest,
): IstemaraRest {
  const { autoLeaseDriverInfo: entries, localAuthRenewalInfo: driver, payer, preload } = draft;
  // The driver's record is spread before the two dates, so the dates from the form win. It is
  // copied into a new `DriverDetail`, which keeps the draft's own as it was. Details that are
  // passed in go before those of the preload.
  return new IstemaraRest({
    ...commonFields(draft),
    accountIndex: payer.account()?.id,
    accountNumber: payer.account()?.number,
    alAssetDetails: details ?? preload?.alAssetDetails,
    driverDetail: new DriverDetail({
      ...driver?.json(),
      idExpiryDate: writeBankDay(entries.idExpiryDate),
      licenseExpiryDate: writeBankDay(entries.licenseExpiryDate),
    }),
    driverIdNumber: driver?.driverId,
    feeFetchRest: quote,
    gregorianStartAndEndDate: false,
  });
}

/** The letter is free. It covers the days just granted, or else what is left of a valid authorisation. */
export function letterRequest(draft: DriverDraft, information: AuthDriveRest): AuthDriveRest {
  // After a renewal `addedDriver` is undefined although `confirmed` is set, so the letter then has
  // the granted dates but no `driver` or `journalId`.
  const { addedDriver, autoLeaseDriverInfo: entries, confirmed, localAuthRenewalInfo: driver } = draft;
  const free = new Amount({ currency: RIYAL, decimals: 2, value: 0, display: '0' });
  // This date can be in another calendar than the letter needs, so it is converted below before it
  // is written. A missing one stays undefined.
  const expiry = readBankDay(driver?.authExpiryDate);
  // The loaded information comes first, and each field named below it replaces the loaded one,
  // even with undefined. Without a confirmed record the start is tomorrow, one day added to today,
  // and the end is the expiry of the authorisation that the driver already has.
  return new AuthDriveRest({
    ...information.json(),
    authorizationStartDate:
      confirmed?.authorizationStartDate ?? writeBankDay(new QuiUmmalquraDate(null, new QuiRelativeDate(0, 0, 1))),
    authorizationEndDate: confirmed?.authorizationEndDate ?? writeBankDay(expiry && toCalendar(expiry, 'ummalqura')),
    driver: addedDriver?.driverDetail,
    driverId: entries.driverId,
    fee: new FetchFeeRest({ fee: free, orlaVatAmount: free, totalAmount: free }),
    journalId: addedDriver?.journalId,
    mfaTransaction: false,
  });
}
