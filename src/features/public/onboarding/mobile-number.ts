import { COUNTRY_CODE } from '#shared/forms/mobile-number';

/** The bank's label may be written "+966"; a number to call has digits only. */
export const countryCodeOf = (label: string): string => label.replace(/\D/g, '') || COUNTRY_CODE;

/** "512345678" of the number that the bank knows; empty for anything that is no mobile number. */
export const knownMobile = (number = ''): string => /5\d{8}$/.exec(number)?.[0] ?? '';
