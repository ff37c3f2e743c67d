import { signal } from '@angular/core';

import { CustomerFATCADetails } from '#api/records/personal-info/fatca';
import { OnlineAccountOpening } from '#api/records/public/account-opening';
import { FileModel } from '#core/ui/file-model';

export const YES = 'YES';
export const NO = 'NO';

/** Texts or codes by the names of their fields. */
export type Draft<Name extends string> = Partial<Record<Name, string>>;

export type TaxResidency = Draft<'country' | 'taxIdNumber'>;
export type DependantDraft = Draft<
  'relationShipType' | 'relationShip' | 'dependentName' | 'dependentIdType' | 'dependentIdNumber'
>;

/** The bank reads the relationship's code from `relationShip` and its text from `realationShip`. */
export type Dependant = DependantDraft & Draft<'realationShip' | 'dependentIdTypeDescription'>;

/** What both activations ask. The forms write into it as the customer types, so Back loses nothing. */
export class Answers {
  readonly pepQuestionsFields: Draft<'taxResident' | 'previouslyBeenAPep' | 'relationshipWithPep' | 'realBeneficiary'> =
    {};
  readonly taxResidencyFields: TaxResidency[] = [];
  readonly lookup: Draft<'nationalID'> = {};
  readonly dependantDrafts: DependantDraft[] = [];
  readonly pepRelatedFields: Draft<
    | 'relationShipType'
    | 'relationShip'
    | 'pepName'
    | 'pepTitle'
    | 'pepEmployerName'
    | 'pepOccupation'
    | 'pepIdType'
    | 'pepIdNumber'
  > = {};
  readonly highRiskFields: Draft<'wealthLevel' | 'sourceOfWealth' | 'numberOfTransactions'> = {};
  readonly selectedCountries = signal<readonly string[]>([]);
  readonly uploadDocument = signal<FileModel | undefined>(undefined);
  foundDependants: Dependant[] = [];
  addedDependants: Dependant[] = [];
  /** The bank's last rating of the occupation. */
  highRiskResponse?: OnlineAccountOpening;

  get isTaxResidency(): boolean {
    return this.pepQuestionsFields.taxResident === YES;
  }
  get isPepIndividual(): boolean {
    return this.pepQuestionsFields.previouslyBeenAPep === YES;
  }
  get isPepRelated(): boolean {
    return this.pepQuestionsFields.relationshipWithPep === YES;
  }
  get isHighRiskUserFromLogic(): boolean {
    return this.highRiskResponse?.range === 'H';
  }
}

/** Countries go with a yes only: those entered, or else those that the bank has. */
export function taxDeclaration(
  onFile: CustomerFATCADetails,
  taxResident?: string,
  entered?: readonly TaxResidency[],
): CustomerFATCADetails {
  const residencies = taxResident === YES ? entered : [];
  const fields = [0, 1, 2].flatMap((index) => [
    [`country${index + 1}`, residencies?.[index]?.country ?? ''],
    [`taxIdNumber${index + 1}`, residencies?.[index]?.taxIdNumber ?? ''],
  ]);
  return new CustomerFATCADetails({ ...onFile, taxResident, ...(residencies ? Object.fromEntries(fields) : {}) });
}

/** Students, homemakers, the retired, the unemployed and dependants without a permit have no employer. */
export const hasEmployer = (status: string | undefined): boolean =>
  !['4', '5', '6', '8', '11', '12'].includes(status ?? '');
