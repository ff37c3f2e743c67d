/*
 * Joins the motor vehicle services to their forms. The base class and the shared template work
 * from a map of service key to component, and the forms themselves differ by their rows.
 */
import { NgComponentOutlet } from '@angular/common';
import { ChangeDetectionStrategy, Component } from '@angular/core';

import { GovernmentSector, type SectorForms } from '../sector';
import {
  ExchangePlatesByOwnerComponent,
  ExchangePlatesNotByOwnerComponent,
  ExportVehicleComponent,
  RegisterVehicleComponent,
  ReImportVehicleComponent,
  ReIssueLicensePlateComponent,
  ReIssueRegistrationCardComponent,
  RenewVehicleRegistrationComponent,
  TransferOwnerComponent,
  TransferPlatesComponent,
  TransferPlatesWithoutPlatesComponent,
  TransformVehicleIntoJunkComponent,
} from './forms';

@Component({
  selector: 'app-motor-vehicle-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [NgComponentOutlet],
  templateUrl: '../sector.html',
})
export class MotorVehicleComponent extends GovernmentSector {
  /**
   * Keys run from 26 to 32 and from 42 to 45, then 49. The component under a key also fixes its
   * refund field: 42 and 43 lead to rows that begin with the custom card number, the others to
   * rows that begin with the sequence number.
   */
  static readonly forms: SectorForms = {
    26: RenewVehicleRegistrationComponent,
    27: TransferOwnerComponent,
    28: ReIssueRegistrationCardComponent,
    29: ReIssueLicensePlateComponent,
    30: ExportVehicleComponent,
    31: ExchangePlatesByOwnerComponent,
    32: ExchangePlatesNotByOwnerComponent,
    42: RegisterVehicleComponent,
    43: ReImportVehicleComponent,
    44: TransferPlatesWithoutPlatesComponent,
    45: TransferPlatesComponent,
    49: TransformVehicleIntoJunkComponent,
  };

  /**
   * The same object as the static map, which can be read without creating the component.
   */
  protected readonly forms = MotorVehicleComponent.forms;
}
