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
  readonly pep: Draft<'taxResident' | 'previouslyBeenAPep' | 'relationshipWithPep' | 'realBeneficiary'> = {};
  readonly residencies: TaxResidency[] = [];
  readonly lookup: Draft<'nationalID'> = {};
  readonly dependantDrafts: DependantDraft[] = [];
  readonly pepRelated: Draft<
    | 'relationShipType'
    | 'relationShip'
    | 'pepName'
    | 'pepTitle'
    | 'pepEmployerName'
    | 'pepOccupation'
    | 'pepIdType'
    | 'pepIdNumber'
  > = {};
  readonly wealth: Draft<'wealthLevel' | 'sourceOfWealth' | 'numberOfTransactions'> = {};
  readonly transferCountries = signal<readonly string[]>([]);
  readonly certificate = signal<FileModel | undefined>(undefined);
  foundDependants: Dependant[] = [];
  addedDependants: Dependant[] = [];
  /** The bank's last rating of the occupation. */
  risk?: OnlineAccountOpening;

  get isTaxResidency(): boolean {
    return this.pep.taxResident === YES;
  }
  get isPepIndividual(): boolean {
    return this.pep.previouslyBeenAPep === YES;
  }
  get isPepRelated(): boolean {
    return this.pep.relationshipWithPep === YES;
  }
  get isHighRisk(): boolean {
    return this.risk?.range === 'H';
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
