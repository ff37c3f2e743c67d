import { Component, ChangeDetectionStrategy } from '@angular/core';
import { NgComponentOutlet } from '@angular/common';
import { GovernmentSector, type SectorForms } from '../sector';
import { TrafficViolationsByViolatorIdComponent, TrafficViolationsByViolationIdComponent } from './forms';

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
