import { NgComponentOutlet } from '@angular/common';
import { ChangeDetectionStrategy, Component } from '@angular/core';

import { GovernmentSector, type SectorForms } from '../sector';
import { IssueNewPassportComponent, ReIssuePassportComponent } from './forms';

@Component({
  selector: 'app-saudi-passports-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [NgComponentOutlet],
  templateUrl: '../sector.html',
})
export class SaudiPassportsComponent extends GovernmentSector {
  static readonly forms: SectorForms = {
    35: IssueNewPassportComponent,
    36: ReIssuePassportComponent,
    37: IssueNewPassportComponent,
  };

  protected readonly forms = SaudiPassportsComponent.forms;
}
