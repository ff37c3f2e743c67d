import type { DriverDetail } from '#api/records/leases/auto-leases';
import { QuiDateStruct, QuiGregorianDate, QuiUmmalquraDate } from '#kit/dates/values/date';

const FIRST_GREGORIAN_YEAR = 1900;

/** Whether the driver's latest authorisation for the Kingdom ends after today. Its date comes in either calendar. */
export function isAuthorisedLocally({ authorizationDetails }: DriverDetail): boolean {
  const written = /^(\d{4})-(\d\d?)-(\d\d?)/.exec(authorizationDetails?.at(-1)?.localAuthorizationExpiryDate ?? '');
  if (!written) return false;
  const day = new QuiDateStruct(Number(written[1]), Number(written[2]) - 1, Number(written[3]));
  const expiry = day.year < FIRST_GREGORIAN_YEAR ? new QuiUmmalquraDate(null, day) : new QuiGregorianDate(null, day);
  return expiry.getValid() && expiry.dayNumber > new QuiGregorianDate().dayNumber;
}

/** An empty list of countries counts too: such a request is pending. */
export function hasAskedToDriveAbroad({ authorizationDetails }: DriverDetail): boolean {
  return !!authorizationDetails?.some((entry) => typeof entry.internationalAuthorizationCountries === 'string');
}
