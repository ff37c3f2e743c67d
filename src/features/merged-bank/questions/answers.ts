import { signal } from '@angular/core';
import { type MonoTypeOperatorFunction, tap } from 'rxjs';

import { CustomerFATCADetails } from '#api/records/personal-info/fatca';
import { OnlineAccountOpening } from '#api/records/public/account-opening';
import { FileModel } from '#core/ui/file-model';
import { describeCode } from '#shared/reference/code-field';
import { type KeyDescription } from '#shared/reference/reference-lists';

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

/** The choices that the customer's record holds as a code and a text. */
type Described =
  'qualification' | 'occupation' | 'incomeSource' | 'income' | 'moreIncome' | 'payment' | 'wealth' | 'wealthSource';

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
  /** What the customer has chosen from. */
  readonly lists: Partial<Record<Described, KeyDescription[]>> = {};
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

  /** Keeps a list on its way to the page. */
  keepList(choice: Described): MonoTypeOperatorFunction<KeyDescription[]> {
    return tap((list) => (this.lists[choice] = list));
  }

  /** The text for a new code. Null where there is none, so that the record doesn't keep that of the old one. */
  textOf(choice: Described, code: string | undefined): string | null | undefined {
    return code && (describeCode(this.lists[choice], code) ?? null);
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
