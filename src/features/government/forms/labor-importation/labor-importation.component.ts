/*
 * Maps service keys 38 and 39 to their form components for the sector base class and its shared
 * template.
 */
import { NgComponentOutlet } from '@angular/common';
import { ChangeDetectionStrategy, Component } from '@angular/core';

import { GovernmentSector, type SectorForms } from '../sector';
import { FamilyVisaComponent, LaborVisaComponent } from './forms';

@Component({
  selector: 'app-labor-importation-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [NgComponentOutlet],
  templateUrl: '../sector.html',
})
export class LaborImportationComponent extends GovernmentSector {
  static readonly forms: SectorForms = {
    38: FamilyVisaComponent,
    39: LaborVisaComponent,
  };

  /**
   * Points at the static map, so class and instance agree on the services.
   */
  protected readonly forms = LaborImportationComponent.forms;
}
