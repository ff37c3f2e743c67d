/*
 * Maps the civil registration service keys to their sub-forms, in a static table for the catalogue
 * and an instance field for the template.
 */
import { NgComponentOutlet } from '@angular/common';
import { ChangeDetectionStrategy, Component } from '@angular/core';

import { GovernmentSector, type SectorForms } from '../sector';
import {
  BirthRegistrationComponent,
  DeathRegistrationComponent,
  DivorceRegistrationComponent,
  IssueIdCardComponent,
  MarriageRegistrationComponent,
  OtherFeesAndFinesComponent,
} from './forms';

@Component({
  selector: 'app-civil-registration-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [NgComponentOutlet],
  templateUrl: '../sector.html',
})
export class CivilRegistrationComponent extends GovernmentSector {
  /**
   * Keys 21 and 53 both open the id card form, so an edit to that form changes two services. The
   * numbers jump from 20s to 50s; 22 to 25 belong to driving licences.
   */
  static readonly forms: SectorForms = {
    17: BirthRegistrationComponent,
    18: DeathRegistrationComponent,
    19: MarriageRegistrationComponent,
    20: DivorceRegistrationComponent,
    21: IssueIdCardComponent,
    53: IssueIdCardComponent,
    54: OtherFeesAndFinesComponent,
  };

  protected readonly forms = CivilRegistrationComponent.forms;
}
