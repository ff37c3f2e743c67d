import { NgComponentOutlet } from '@angular/common';
import { ChangeDetectionStrategy, Component } from '@angular/core';

import { GovernmentSector, type SectorForms } from '../sector';
import { TrafficViolationsByViolationIdComponent, TrafficViolationsByViolatorIdComponent } from './forms';

@Component({
  selector: 'app-traffic-violations-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [NgComponentOutlet],
  templateUrl: '../sector.html',
})
export class TrafficViolationsComponent extends GovernmentSector {
  static readonly forms: SectorForms = {
    40: TrafficViolationsByViolatorIdComponent,
    41: TrafficViolationsByViolationIdComponent,
  };

  protected readonly forms = TrafficViolationsComponent.forms;
}
