import { Beneficiary } from '#api/records/transfers/beneficiary';

export const ACTIVE = 'ACTIVE';

/** The most characters that the bank takes. */
export const BENEFICIARY_FIELD_LENGTHS = { name: 30, nickname: 30, address: 35 } as const;

/** What the customer calls a beneficiary. Some have no nickname. */
export const nameOf = (beneficiary?: Beneficiary): string => beneficiary?.nickName || beneficiary?.name || '';

export const numberOf = (beneficiary?: Beneficiary): string | undefined =>
  beneficiary?.account?.number || beneficiary?.iban;
