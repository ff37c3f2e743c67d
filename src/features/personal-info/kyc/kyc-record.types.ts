import { CustomerKYCInformationDto } from '#api/records/personal-info/kyc';

/** Some fields of some sections of the record. */
export type KycChanges = NonNullable<ConstructorParameters<typeof CustomerKYCInformationDto>[0]>;

function overlay(base: unknown, changes: unknown): unknown {
  if (!changes || typeof changes !== 'object') return changes;
  const merged: Record<string, unknown> = { ...(base as object) };
  for (const [name, value] of Object.entries(changes)) {
    if (value !== undefined) merged[name] = overlay(merged[name], value);
  }
  return merged;
}

/** A copy of the record with the changes. Null empties a field; whatever is not named stays as it is. */
export const withChanges = (record: CustomerKYCInformationDto, changes: KycChanges): CustomerKYCInformationDto =>
  new CustomerKYCInformationDto(overlay(record.json(), changes) as KycChanges);

/** The bank keeps a choice as one flag for each option. */
export const flagsFor = (options: readonly string[], chosen: string | undefined): Record<string, string> =>
  Object.fromEntries(options.map((option) => [option, option === chosen ? 'Y' : 'N']));

/** The options whose flags are set, in the order given. */
export const setFlags = (flags: object | undefined, options: readonly string[]): string[] =>
  options.filter((option) => Reflect.get(flags ?? {}, option) === 'Y');

export const NO_ADDITIONAL_INCOME = 'none';

export const ADDITIONAL_INCOMES = [
  'additionalWork',
  'allowances',
  'bonus',
  'commission',
  'investmentIncome',
  'others',
  'overTime',
  'rentIncome',
  'trade',
];

/** The first additional income on file, "none" where the customer has said so, or nothing. */
export const additionalIncomeOf = ({ financialDetails: details }: CustomerKYCInformationDto): string | undefined =>
  setFlags(details?.additionalIncomeSource, ADDITIONAL_INCOMES).at(0) ??
  (details?.none === 'Y' ? NO_ADDITIONAL_INCOME : undefined);
