/*
 * Maps the driving licence service keys 22 to 25 to their sub-forms, one component per key. The
 * static table lets the catalogue match a key without creating the sector, and the instance field
 * hands that same table to the template.
 */
import { NgComponentOutlet } from '@angular/common';
import { ChangeDetectionStrategy, Component } from '@angular/core';

import { GovernmentSector, type SectorForms } from '../sector';
import {
  IssueLicenseComponent,
  IssueLicenseFromOldLicenseComponent,
  RenewLicenseComponent,
  ReplaceLicenseComponent,
} from './forms';

@Component({
  selector: 'app-driving-license-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [NgComponentOutlet],
  templateUrl: '../sector.html',
})
export class DrivingLicenseComponent extends GovernmentSector {
  static readonly forms: SectorForms = {
    22: IssueLicenseComponent,
    23: IssueLicenseFromOldLicenseComponent,
    24: ReplaceLicenseComponent,
    25: RenewLicenseComponent,
  };

  protected readonly forms = DrivingLicenseComponent.forms;
}
