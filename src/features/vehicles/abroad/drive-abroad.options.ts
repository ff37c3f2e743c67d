import { menuOption } from '#shared/menu/menu-option';

export const GCC_COUNTRY = 'GccCountry';
export const NON_GCC_COUNTRY = 'NonGccCountry';

/** The kinds of country that the bank offers. */
export const driveAbroadCountriesMenuOptions = [menuOption({ id: GCC_COUNTRY }), menuOption({ id: NON_GCC_COUNTRY })];
