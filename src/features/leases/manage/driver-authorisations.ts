import type { DriverDetail } from '#api/records/leases/auto-leases';
import { daysFromToday, readBankDay } from '#shared/wording/bank-day';

/** Without a name, the number of the driver's ID. */
export const driverName = (driver: DriverDetail | undefined): string => driver?.driverName || (driver?.driverId ?? '');

/** Whether the driver's latest authorisation for the Kingdom ends after today. Its date comes in either calendar. */
export function isAuthorisedLocally({ authorizationDetails }: DriverDetail): boolean {
  return daysFromToday(readBankDay(authorizationDetails?.at(-1)?.localAuthorizationExpiryDate)) > 0;
}

/** An empty list of countries counts too: such a request is pending. */
export function hasAskedToDriveAbroad({ authorizationDetails }: DriverDetail): boolean {
  return !!authorizationDetails?.some((entry) => typeof entry.internationalAuthorizationCountries === 'string');
}
