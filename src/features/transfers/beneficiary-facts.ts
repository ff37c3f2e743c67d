import { Beneficiary } from '#api/records/transfers/beneficiary';
import { accountNumber } from '#shared/wording/account-number';

export const ACTIVE = 'ACTIVE';

/** The most characters that the bank takes. */
export const BENEFICIARY_FIELD_LENGTHS = { name: 30, nickname: 30, address: 35 } as const;

/** What the customer calls a beneficiary. Some have no nickname. */
export const nameOf = (beneficiary?: Beneficiary): string => beneficiary?.nickName || beneficiary?.name || '';

export const numberOf = (beneficiary?: Beneficiary): string | undefined =>
  beneficiary?.account?.number || beneficiary?.iban;

/** What a sentence calls a beneficiary. An own account may have no name at all. */
export const nameOrNumberOf = (beneficiary?: Beneficiary): string =>
  nameOf(beneficiary) || accountNumber(numberOf(beneficiary));

/** The digits behind the mask, if there is any. */
const shown = (number: string) => number.replace(/\s/g, '').replace(/^.*\*/, '');

/**
 * Whether these are two beneficiaries, as far as their numbers tell. An `id` is a place in the bank's list, which another
 * one may have by now.
 */
export const isOtherBeneficiary = (one?: Beneficiary, other?: Beneficiary): boolean =>
  [
    [one?.account?.number, other?.account?.number],
    [one?.iban, other?.iban],
  ].some(([a, b]) => !!a && !!b && !shown(a).endsWith(shown(b)) && !shown(b).endsWith(shown(a)));
