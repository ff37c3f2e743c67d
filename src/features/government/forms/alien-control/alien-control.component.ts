/*
 * Ties numeric service keys to the sub-form components of the alien control sector. The table is
 * static so that sectorOf in the catalogue can search it on the class itself, before any instance
 * exists. Once the sector is created, the same table is exposed as an instance field beside what
 * GovernmentSector provides.
 */
import { NgComponentOutlet } from '@angular/common';
import { ChangeDetectionStrategy, Component } from '@angular/core';

import { GovernmentSector, type SectorForms } from '../sector';
import {
  AddingDependentBornInsideSaudiArabiaComponent,
  AssociateFeesSpecificAssociateComponent,
  AssociatesFeesRegisteredAssociatesComponent,
  DependentsEntryVisaFeeCollectionComponent,
  DependentSeparationComponent,
  TransferDependantToBeHeadOfHouseholdComponent,
  TransferDependantToNewHeadOfHouseholdComponent,
  TransferHeadOfHouseholdToBeDependantComponent,
} from './dependant-forms';
import {
  ChangeOfOccupationComponent,
  ExtendExitReEntryVisaDurationComponent,
  ExtendVisitorVisaComponent,
  IssueExitReEntryVisaComponent,
  IssueNewIqamaComponent,
  IssueNewIqamaForCitizenWifeComponent,
  LostPassportFineComponent,
  ReNewIqamaComponent,
  ReplaceIqamaComponent,
  TransferOfServiceComponent,
  VisaCancellationComponent,
} from './residence-forms';

@Component({
  selector: 'app-alien-control-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [NgComponentOutlet],
  templateUrl: '../sector.html',
})
export class AlienControlComponent extends GovernmentSector {
  /**
   * Keys must not reappear in another sector's table, since the catalogue stops at the first
   * sector that has the key. They need not be contiguous: 16 is followed by 52. Keys 4 and 5 open
   * the same component, so that form cannot tell from its class which service was picked.
   */
  static readonly forms: SectorForms = {
    1: ExtendVisitorVisaComponent,
    2: IssueNewIqamaComponent,
    3: ReNewIqamaComponent,
    4: IssueExitReEntryVisaComponent,
    5: IssueExitReEntryVisaComponent,
    6: VisaCancellationComponent,
    7: TransferOfServiceComponent,
    8: ReplaceIqamaComponent,
    9: TransferDependantToBeHeadOfHouseholdComponent,
    10: TransferHeadOfHouseholdToBeDependantComponent,
    11: TransferDependantToNewHeadOfHouseholdComponent,
    12: ChangeOfOccupationComponent,
    13: DependentsEntryVisaFeeCollectionComponent,
    14: AddingDependentBornInsideSaudiArabiaComponent,
    15: DependentSeparationComponent,
    16: IssueNewIqamaForCitizenWifeComponent,
    52: LostPassportFineComponent,
    57: ExtendExitReEntryVisaDurationComponent,
    58: AssociateFeesSpecificAssociateComponent,
    59: AssociatesFeesRegisteredAssociatesComponent,
  };

  /**
   * The same object as the static table, not a copy; templates cannot reach static members
   * directly.
   */
  protected readonly forms = AlienControlComponent.forms;
}
