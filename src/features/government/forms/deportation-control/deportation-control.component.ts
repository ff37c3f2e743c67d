/*
 * Maps the one deportation control service, key 48, to its sub-form; the static table is what the
 * catalogue searches, and the instance field passes the same table to the template.
 */
import { NgComponentOutlet } from '@angular/common';
import { ChangeDetectionStrategy, Component } from '@angular/core';

import { GovernmentSector, type SectorForms } from '../sector';
import { RunawayCancellationComponent } from './forms';

@Component({
  selector: 'app-deportation-control-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [NgComponentOutlet],
  templateUrl: '../sector.html',
})
export class DeportationControlComponent extends GovernmentSector {
  static readonly forms: SectorForms = {
    48: RunawayCancellationComponent,
  };

  protected readonly forms = DeportationControlComponent.forms;
}
