import { NgComponentOutlet } from '@angular/common';
import { ChangeDetectionStrategy, Component } from '@angular/core';

import { GovernmentSector, type SectorForms } from '../sector';
import { NationalPlatformPayByViolatorIdComponent } from './forms';

@Component({
  selector: 'app-national-platform-for-violations-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [NgComponentOutlet],
  templateUrl: '../sector.html',
})
export class NationalPlatformForViolationsComponent extends GovernmentSector {
  static readonly forms: SectorForms = {
    60: NationalPlatformPayByViolatorIdComponent,
  };

  protected readonly forms = NationalPlatformForViolationsComponent.forms;
}
