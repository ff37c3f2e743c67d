export const COUNTRY_CODE = '966';

/** The bank's label may be written "+966"; a number to call has digits only. */
export const countryCodeOf = (label: string): string => label.replace(/\D/g, '') || COUNTRY_CODE;

/** "966512345678" as it is typed here: "512345678". Empty for anything that is no mobile number. */
export const toLocalMobile = (number = ''): string => /5\d{8}$/.exec(number)?.[0] ?? '';
